import { useState } from 'react';
import { Dimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { countNights } from '@/core/time';
import { type ThsrCriteria, useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import {
  ArrowIcon,
  Container,
  DateButton,
  DateButtonContent,
  IconTextBlock,
  MoonIcon,
  PlaceholderText,
  PrimaryText,
  RatePlanButton,
  RatePlanText,
  SecondaryText,
  TextBlock,
} from './THSRDateSelector.styles';

export type THSRDateSelectorProps = {
  /** The large one names its dates and counts the nights. */
  type?: 'small' | 'large';
  /** The product has one day of departure and no nights. */
  isActivity?: boolean;
  checkInDate?: string;
  checkOutDate?: string;
  onDatePress: () => void;
  /** Receives the selected plan, or null before one is selected. */
  onRatePlanPress: (selection: ThsrCriteria['selectedRatePlan']) => void;
};

const NARROW_WINDOW = 320;

/** The bar below a stay that is sold together with rail tickets. */
export function THSRDateSelector({
  type = 'small',
  isActivity = false,
  checkInDate,
  checkOutDate,
  onDatePress,
  onRatePlanPress,
}: THSRDateSelectorProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const [isNarrow] = useState(() => Dimensions.get('window').width <= NARROW_WINDOW);
  const selectedRatePlan = useThsrCriteriaStore(({ criteria }) => criteria.selectedRatePlan);

  const isLarge = type === 'large';
  const nights = checkInDate && checkOutDate ? countNights(checkInDate, checkOutDate) : null;

  return (
    <Container $bottomInset={bottom}>
      <DateButton testID="thsr-date-selector-btn" accessibilityRole="button" onPress={onDatePress}>
        <DateButtonContent>
          <DateBlock
            date={checkInDate}
            label={t(isActivity ? 'package.view.block.title.datepicker_subtitle' : 'view.stay_check_in')}
            isLarge={isLarge}
            isNarrow={isNarrow}
          />
          {!isActivity && (
            <>
              <IconTextBlock>
                <ArrowIcon size={isLarge ? 24 : 12} />
                {isLarge && nights !== null && (
                  <>
                    <MoonIcon />
                    <SecondaryText>{nights}</SecondaryText>
                  </>
                )}
              </IconTextBlock>
              <DateBlock date={checkOutDate} label={t('view.stay_check_out')} isLarge={isLarge} isNarrow={isNarrow} />
            </>
          )}
        </DateButtonContent>
      </DateButton>
      <RatePlanButton
        testID="thsr-rate-plan-btn"
        accessibilityRole="button"
        onPress={() => onRatePlanPress(selectedRatePlan)}
      >
        <RatePlanText>
          {t(selectedRatePlan ? 'view.block.inblock_select.rateplan' : 'view_block_inblock_check_rateplan')}
        </RatePlanText>
      </RatePlanButton>
    </Container>
  );
}

type DateBlockProps = { date?: string; label: string; isLarge: boolean; isNarrow: boolean };

function DateBlock({ date, label, isLarge, isNarrow }: DateBlockProps) {
  const { t, formatDate } = useLocale();
  if (!date) return <PlaceholderText>{label}</PlaceholderText>;
  return (
    <TextBlock>
      <PrimaryText>{formatDate(date, t(isNarrow ? 'index.date_format_short' : 'index.date_format'))}</PrimaryText>
      {!!isLarge && <SecondaryText $isNarrow={isNarrow}>{label}</SecondaryText>}
    </TextBlock>
  );
}
