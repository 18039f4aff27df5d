/*
 * Opens a popover that lists the fee for each age range and ends with a note on the house rules.
 * The outer component holds the popover's handle and the stay page's route params, and the inner
 * one only draws the content. Whether the house rules can be pressed depends on the caller passing
 * a handler.
 */
import { useRef } from 'react';

import { useLocale } from '@/core/locale';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { POPOVER_TYPES, Popover, type PopoverHandle } from '@/ui/popover';
import { PopoverTrigger } from '@/ui/widgets/PopoverTrigger';
import { type AgeFee, getAgeText, sortByAge } from '../extraPeopleFees';
import { HouseRuleLink } from './ExtraPeoplePopover.styles';

export type ExtraPeoplePopoverProps = {
  ageFeeArray: readonly AgeFee[];
  /** Makes the house rules a link, which first returns to the stay page. */
  handleHouseRuleLinkPress?: () => void;
};

/** What a further guest pays a day, by age, behind a question mark. */
export function ExtraPeoplePopover({ ageFeeArray, handleHouseRuleLinkPress }: ExtraPeoplePopoverProps) {
  const popover = useRef<PopoverHandle>(null);
  // Kept so that returning to the stay page hands it the params it already has.
  const stayParams = useRouteParams(ROUTE_NAME_MAP.BNB);

  // The order matters: the popover is closed first, then the stay page is brought back, and only
  // then does the caller's handler run, as it acts on that page. The handle is null while no
  // popover is mounted, hence the optional call.
  function openHouseRules() {
    popover.current?.handleHidePopover();
    navigate(ROUTE_NAME_MAP.BNB, stayParams);
    handleHouseRuleLinkPress?.();
  }

  return (
    <Popover
      ref={popover}
      type={POPOVER_TYPES.CENTER_BOTTOM}
      contentComponent={
        <ExtraPeopleFees
          ageFees={ageFeeArray}
          onHouseRulePress={handleHouseRuleLinkPress ? openHouseRules : undefined}
        />
      }
    >
      <PopoverTrigger />
    </Popover>
  );
}

type ExtraPeopleFeesProps = { ageFees: readonly AgeFee[]; onHouseRulePress: (() => void) | undefined };

/**
 * Draws the fees in the order `sortByAge` gives. A fee of exactly 0 gets the wording for free
 * guests, with no amount. The range `from`-`to` serves as the key, so two entries must not share
 * the same range.
 */
function ExtraPeopleFees({ ageFees, onHouseRulePress }: ExtraPeopleFeesProps) {
  const { t, formatMoney } = useLocale();
  // The note is cut at its placeholder so that a pressable element can stand in the middle: "See
  // %{link} first" gives "See " and " first". In a translation without the placeholder, `after` is
  // undefined and the house rules come last.
  const [before, after] = t('view.roomdetail_additionalguests_note').split('%{link}');
  const houseRules = t('view.title.house_manual');
  return (
    <>
      {sortByAge(ageFees).map((ageFee) => {
        const age = getAgeText(ageFee);
        return (
          <Popover.Text key={`${ageFee.from}-${ageFee.to}`}>
            {ageFee.fee === 0
              ? t('view.wording.extra_free', { age })
              : t('view.wording.extra_price', { age, amount: formatMoney(ageFee.fee) })}
          </Popover.Text>
        );
      })}
      <Popover.Text>
        {before}
        {onHouseRulePress ? (
          <HouseRuleLink onPress={onHouseRulePress} testID="house-rules-link">
            {houseRules}
          </HouseRuleLink>
        ) : (
          houseRules
        )}
        {after}
      </Popover.Text>
    </>
  );
}
