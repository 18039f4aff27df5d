import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { GUARANTEE_FILTER_TYPE_DATA, type GuaranteeFilter } from '@/data/rules/groupAndCruise';
import { ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { RadioSelector } from '@/ui/form/RadioSelector';
import { Button } from '@/ui/widgets/Button';
import { Screen } from '../picker.styles';
import { Divider, Footer, SectionTitle } from './GroupGuaranteePicker.styles';
import { GuaranteedExplanation } from './GuaranteedExplanation';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    GroupGuaranteePicker: { currentGuaranteeStatus: GuaranteeFilter; onChange: (value: GuaranteeFilter) => void };
  }
}

/** All tours, or those that are sure to depart. Nothing changes until the choice is applied. */
export function GroupGuaranteePicker() {
  const { currentGuaranteeStatus, onChange } = useRouteParams(ROUTE_NAME_MAP.GROUP_GUARANTEE_PICKER);
  const { t } = useLocale();
  const screen = useScreen();
  const { bottom } = useSafeAreaInsets();
  const [chosen, setChosen] = useState(currentGuaranteeStatus);

  const [apply] = useDeed(() => {
    onChange(chosen);
    screen.close();
  });

  return (
    <Screen>
      <SectionTitle>{t('git_list_guaranteed_filter_popup_subtitle')}</SectionTitle>
      <RadioSelector
        options={GUARANTEE_FILTER_TYPE_DATA.map(({ value, i18nKey }) => ({ value, label: t(i18nKey) }))}
        defaultValue={currentGuaranteeStatus}
        onChange={setChosen}
      />
      <Divider />
      <SectionTitle>{t('view_git_block_inblock_explanation_title')}</SectionTitle>
      <GuaranteedExplanation />
      <Divider />
      <Footer $bottomInset={bottom}>
        <Button testID="group-guarantee-apply" onPress={apply}>
          {t('list.filter.button.apply')}
        </Button>
      </Footer>
    </Screen>
  );
}
