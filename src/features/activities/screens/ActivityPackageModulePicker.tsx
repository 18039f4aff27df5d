import { useEffect } from 'react';

import { useLocale } from '@/core/locale';
import type { PackageSummary } from '@/data/http';
import { PRICING_METHOD } from '@/data/rules/packageTickets';
import { useAppSelector } from '@/data/store';
import { useRouteParams } from '@/navigation';
import { OffersFailure } from '../blocks/OffersFailure';
import { BottomBar } from '../modulePicker/BottomBar';
import { getCurrentCombination } from '../modulePicker/combinations';
import { Module } from '../modulePicker/Module';
import { SingleOfferingPicker } from '../modulePicker/SingleOfferingPicker';
import { startSelection } from '../modulePicker/selection';
import { TicketOfferingPicker } from '../modulePicker/TicketOfferingPicker';
import { usePackageModuleStore } from '../modulePicker/usePackageModuleStore';
import { usePackageModules } from '../modulePicker/usePackageModules';
import { Container, Content, DateRow, DateText, Divider, Title } from './ActivityPackageModulePicker.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    ActivityPackageModulePicker: {
      packageData: PackageSummary;
      activityId: number | string;
      bnbTypeId?: number;
      /** The package is added to the order `parentOrderId`. */
      isSubProduct?: boolean;
      parentOrderId?: string | null;
    };
  }
}

/** Puts a package together: one option of each part, then how many. */
export function ActivityPackageModulePicker() {
  const { t, formatDate } = useLocale();
  const { packageData, activityId, isSubProduct, parentOrderId } = useRouteParams('ActivityPackageModulePicker');
  const activityStartDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const query = usePackageModules({ activityId, packageId: packageData.id, activityStartDate });
  const { modules, availableCombinations } = query.data?.data ?? {};
  const selection = usePackageModuleStore();

  useEffect(() => {
    if (modules && availableCombinations) startSelection({ modules, availableCombinations });
  }, [modules, availableCombinations]);
  useEffect(() => usePackageModuleStore.getState().reset, []);

  if (!modules || !availableCombinations) {
    return (
      <Container>
        <Content>
          <OffersFailure query={query} />
        </Content>
      </Container>
    );
  }

  const { singleOffering, ticketOffering } =
    getCurrentCombination(selection.selectedOptions, selection.availableCombinations) ?? {};
  const { pricingMethod } = packageData;
  return (
    <Container testID="module-picker">
      <Content>
        <Title>{packageData.name}</Title>
        <DateRow>
          <DateText>{t('view.activity.block.title_date')}</DateText>
          <DateText>{activityStartDate ? formatDate(activityStartDate, 'MM/DD (dd)') : ''}</DateText>
        </DateRow>
        <Divider />
        {modules.map((module, index) => (
          <Module key={module.id} moduleIndex={index} module={module} modulesLength={modules.length} />
        ))}
        {pricingMethod === PRICING_METHOD.SINGLE && !!singleOffering && (
          <SingleOfferingPicker singleOffering={singleOffering} />
        )}
        {pricingMethod === PRICING_METHOD.TICKET && !!ticketOffering && (
          <TicketOfferingPicker ticketOfferings={ticketOffering} />
        )}
      </Content>
      <BottomBar
        activityId={activityId}
        packageId={packageData.id}
        isSubProduct={isSubProduct}
        parentOrderId={parentOrderId}
      />
    </Container>
  );
}
