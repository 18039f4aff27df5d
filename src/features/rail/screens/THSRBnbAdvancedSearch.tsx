import { Fragment, useState } from 'react';

import { useLocale } from '@/core/locale';
import {
  THSR_LIST_ADVANCED_SEARCH_OPTIONS,
  type THSRAdvancedCriteria,
  useTHSRBnbListFilterStore,
} from '@/data/store/useTHSRBnbListFilterStore';
import { BottomBar, Divider, Page, Screen } from '@/features/search/blocks/filterScreen.styles';
import { TagSelector } from '@/features/search/blocks/TagSelector';
import { useScreen } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { Count, Section, Title } from './THSRBnbAdvancedSearch.styles';

/** Filters are tried on a copy; only "apply" searches with them. */
export function THSRBnbAdvancedSearch() {
  const { t } = useLocale();
  const screen = useScreen();
  const { advancedSearchCriteria, updateAdvancedSearchCriteria } = useTHSRBnbListFilterStore();
  const [staged, setStaged] = useState<THSRAdvancedCriteria>(advancedSearchCriteria);

  return (
    <Screen>
      <Page>
        {THSR_LIST_ADVANCED_SEARCH_OPTIONS.map(({ id, key, items }, index) => {
          const chosen = staged[id] ?? [];
          return (
            <Fragment key={id}>
              {index > 0 && <Divider />}
              <Section testID={`filter-group-${id}`}>
                <Title>
                  {t(key)}
                  {chosen.length > 0 && <Count>{` (${chosen.length})`}</Count>}
                </Title>
                <TagSelector
                  name={id}
                  value={chosen.map(String)}
                  options={items.map((item) => ({ id: item.id, code: String(item.code), label: t(item.key) }))}
                  onChange={(group, _, codes) => setStaged({ ...staged, [group]: codes.map(toOwnCode) })}
                />
              </Section>
            </Fragment>
          );
        })}
      </Page>
      <BottomBar>
        <Button testID="filter-reset-btn" type="outline" level="secondary" onPress={() => setStaged({})}>
          {t('list.filter.button.reset_filter')}
        </Button>
        <Button
          testID="filter-apply-btn"
          onPress={() => {
            updateAdvancedSearchCriteria(staged);
            screen.close();
          }}
        >
          {t('list.filter.button.apply')}
        </Button>
      </BottomBar>
    </Screen>
  );
}

const CODES = THSR_LIST_ADVANCED_SEARCH_OPTIONS.flatMap(({ items }) => items.map(({ code }) => code));

/** Tags hold texts; some of the codes are numbers. */
const toOwnCode = (text: string) => CODES.find((code) => String(code) === text) ?? text;
