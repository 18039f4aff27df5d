import { useEffect, useState } from 'react';

import { useLocale } from '@/core/locale';
import { MAX_ADULT, MAX_CHILD, MAX_ROOMS } from '@/data/rules/groupAndCruise';
import { getSearchActions, useAppDispatch } from '@/data/store';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { NumberPicker } from '@/ui/form/NumberPicker';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { POPOVER_TYPES, Popover } from '@/ui/popover';
import { PopoverTrigger } from '@/ui/widgets/PopoverTrigger';
import type { PropertyPageParams } from '../blocks/openResults';
import { changeAdults, changeChildAge, changeChildCount, changeRooms, fitRooms } from '../guestCounts';
import { Footer } from '../SearchFooter';
import { useOpeningSearch } from '../useOpeningSearch';
import {
  Container,
  Counters,
  Divider,
  ExpandedSection,
  PopoverGroup,
  SelectorWrapper,
  StyledText,
  Title,
} from './QuantityPicker.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    QuantityPicker: PropertyPageParams & {
      /** The first search: the header leads one step back. */
      initial?: boolean;
      title?: string;
      fromProperty?: boolean;
      fromMap?: boolean;
      /** Opened by a stay or by favourites: `onSearch` is called, then the guest is back there. */
      fromBnb?: boolean;
      fromFavoriteDetail?: boolean;
      onSearch?: () => void;
      bnbName?: string;
      /** Given by openers and not read. */
      from?: string;
      bnbId?: number | string;
      bnbType?: number;
    };
  }
}

const AGES = Array.from({ length: 20 }, (_, age) => String(age));

/** Rooms, adults and children of a stay search. */
export function QuantityPicker() {
  const params = useRouteParams(ROUTE_NAME_MAP.QUANTITY_PICKER);
  const { fromProperty = false } = params;
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const { roomQuantity, adult, child } = useOpeningSearch(params);
  const [counts, setCounts] = useState(() =>
    fitRooms({ rooms: roomQuantity || 1, adults: adult || 1, children: child ?? [] }),
  );
  const { rooms, adults, children } = counts;

  // What is shown is what gets searched, also where one count has moved another.
  useEffect(() => {
    const actions = getSearchActions(fromProperty);
    dispatch(actions.setTempCriteriaRooms(rooms));
    dispatch(actions.setTempCriteriaAdult(adults));
    dispatch(actions.setTempCriteriaChild(children));
  }, [dispatch, fromProperty, rooms, adults, children]);

  const limit = (count: number) => `${t('search.wording.upper_limit')} ${count}`;

  return (
    <>
      <Container>
        <Counters>
          <Title>{t('search.wording.quantity')}</Title>
          <PopoverGroup>
            <Popover
              type={POPOVER_TYPES.RIGHT_BOTTOM}
              contentComponent={
                <>
                  <Popover.Title>{t('search.rooms_popover_title')}</Popover.Title>
                  <Popover.Content>{t('search.rooms_popover_content')}</Popover.Content>
                </>
              }
            >
              <PopoverTrigger />
            </Popover>
            <StyledText>{t('search.rooms_popover_title')}</StyledText>
          </PopoverGroup>
          <NumberPicker
            testID="room-picker"
            labelTitle={t('search.wording.room')}
            labelSubtitle={limit(MAX_ROOMS)}
            value={rooms}
            minValue={1}
            maxValue={MAX_ROOMS}
            onChange={(count) => setCounts((shown) => changeRooms(shown, count))}
            allowTyping
          />
          <Divider />
          <NumberPicker
            testID="adult-picker"
            labelTitle={t('search.wording.adults')}
            labelSubtitle={limit(MAX_ADULT)}
            value={adults}
            minValue={1}
            maxValue={MAX_ADULT}
            onChange={(count) => setCounts((shown) => changeAdults(shown, count))}
            allowTyping
          />
          <NumberPicker
            testID="child-picker"
            labelTitle={t('search.wording.children')}
            labelSubtitle={limit(MAX_CHILD)}
            value={children.length}
            minValue={0}
            maxValue={MAX_CHILD}
            onChange={(count) => setCounts((shown) => changeChildCount(shown, count))}
            allowTyping
          />
          <ExpandedSection>
            {children.map((age, index) => (
              <SelectorWrapper key={index} $isLeft={index % 2 === 0}>
                <SelectorPicker
                  testID={`child-age-${index + 1}`}
                  labelTitle={t('search.wording.children_age', { index: index + 1 })}
                  placeholder={t('check.droplist_wording.please_select')}
                  options={AGES}
                  labels={AGES.map((option) => t('check.wording.age', { age: option }))}
                  value={age}
                  showErrorMessage={false}
                  navigationStack="SearchStack"
                  onChange={(option) => setCounts((shown) => changeChildAge(shown, index, option))}
                />
              </SelectorWrapper>
            ))}
          </ExpandedSection>
        </Counters>
      </Container>
      <Footer />
    </>
  );
}
