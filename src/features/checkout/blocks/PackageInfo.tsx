import { Fragment } from 'react';

import { useLocale } from '@/core/locale';
import type { CombinationOption } from '@/data/http';
import { getTicketText } from '../ticketText';
import {
  Container,
  Divider,
  ModuleName,
  ModuleWrapper,
  OptionName,
  PackageName,
  Quantity,
  Title,
  Wrapper,
} from './PackageInfo.styles';

type PackageInfoProps = {
  combinationOption?: CombinationOption;
  packageInfo?: { id?: number; name?: string };
  /** The package's name below a title of its own. */
  isShowSubTitle?: boolean;
};

/** The booked package and what was chosen in it. */
export function PackageInfo({ combinationOption, packageInfo, isShowSubTitle = false }: PackageInfoProps) {
  const { t } = useLocale();
  if (!combinationOption || !packageInfo) return null;
  const { singleOffering, ticketOffering = [], moduleResult = [] } = combinationOption;
  if (!singleOffering && ticketOffering.length === 0) return null;

  return (
    <Container testID="package-info">
      <Wrapper>
        <Title>{isShowSubTitle ? t('order.info.activity_wording.package') : packageInfo.name}</Title>
        {!!isShowSubTitle && <PackageName>{packageInfo.name}</PackageName>}
        <Quantity>{getTicketText(combinationOption, t, 'X')}</Quantity>
      </Wrapper>
      {moduleResult.map(({ name, optionName }, index) => (
        <Fragment key={index}>
          <Divider />
          <ModuleWrapper>
            <ModuleName>{name}</ModuleName>
            <OptionName>{optionName ?? t('package_view_module_skip')}</OptionName>
          </ModuleWrapper>
        </Fragment>
      ))}
    </Container>
  );
}
