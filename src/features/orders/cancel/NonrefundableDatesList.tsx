import type { ViewProps } from 'react-native';
import styled from 'styled-components/native';

import { getFormatDate } from '@/core/time';
import type { CancelPreview } from '@/data/http';
import { spacing } from '@/ui/tokens';
import { ListDotItem } from '../blocks/ListDotItem';

type NonrefundableDatesListProps = ViewProps & Pick<CancelPreview, 'nonrefundableDateRanges'>;

/** The nights that are never refunded, one range a row. */
export function NonrefundableDatesList({ nonrefundableDateRanges = [], ...layout }: NonrefundableDatesListProps) {
  return (
    <List {...layout}>
      {nonrefundableDateRanges.map(({ startDate, endDate }) => {
        const days = startDate === endDate ? [startDate] : [startDate, endDate];
        return <ListDotItem key={startDate} text={days.map((day) => getFormatDate(day, 'YYYY/MM/DD')).join(' ~ ')} />;
      })}
    </List>
  );
}

const List = styled.View``;

export const SubNonrefundableDatesList = styled(NonrefundableDatesList)`
  margin-left: ${spacing[4]};
`;
