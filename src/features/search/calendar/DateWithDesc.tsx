import { type DateCellProps, hasDot } from './DateCell';
import { Dot, isChosen } from './DateCell.styles';
import { Column, Description, Holder, SmallDateText } from './DateWithDesc.styles';

/** A day with a text under its number, such as a price. */
export function DateWithDesc({
  date,
  marking = {},
  onPress,
  isSelecting,
  isActivity,
  hiddenDates = [],
  descriptions = {},
}: DateCellProps) {
  const description = descriptions[date.dateString];
  return (
    <Holder
      testID={`calendar-day-${date.dateString}`}
      aria-selected={isChosen(marking)}
      disabled={marking.isEmpty}
      onPress={() => onPress?.(date)}
    >
      <Column>
        {!!hasDot(marking, isSelecting, isActivity) && <Dot />}
        <SmallDateText $marking={marking} $isActivity={isActivity}>
          {hiddenDates.includes(date.dateString) ? '' : date.day}
        </SmallDateText>
        {!!description && <Description $isEmpty={Boolean(marking.isEmpty)}>{description}</Description>}
      </Column>
    </Holder>
  );
}
