import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { dateLibrary } from '@/core/locale';
import { getSearchActions, store } from '@/data/store';
import { setFullDates } from '@/data/store/bnb';
import { navigate, useRouteParams } from '@/navigation';
import { DatePicker } from './DatePicker';

jest.mock('../trackSearchClick');
jest.mock('@/navigation', () => ({
  ...jest.requireActual('@/navigation/routeNames'),
  navigate: jest.fn(),
  useDeed: (deed: unknown) => [deed, false],
  useScreen: () => ({ close: jest.fn(), isInFront: () => true }),
  useRouteParams: jest.fn(),
}));

const inDays = (days: number) => dateLibrary().add(days, 'day').format('YYYY-MM-DD');

// A link may have left out the check-out, and each of the two searches keeps its own dates.
test.each([false, true])('the dates chosen are the dates searched (property page: %s)', async (fromProperty) => {
  jest.mocked(useRouteParams).mockReturnValue({ fromProperty });
  const actions = getSearchActions(fromProperty);
  const stay = { type: 'bnb', identifier: '1001', zh_tw_name: '燈籠街飯店' };
  store.dispatch(actions.setCriteriaByTemp({ checkinDate: inDays(2), checkoutDate: '', listType: 'bnb' }));
  store.dispatch(actions.setTempCriteriaAutoCompleteItem(stay));
  // A stay that is open below has no say in the search for others.
  store.dispatch(setFullDates([inDays(3)]));
  await render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <Provider store={store}>
        <DatePicker />
      </Provider>
    </SafeAreaInsetsContext>,
  );
  await fireEvent.press(screen.getByTestId(`calendar-day-${inDays(5)}`));
  await fireEvent.press(screen.getByTestId('destination-select-btn'));

  const { search, propertySearch } = store.getState();
  const { criteria } = fromProperty ? propertySearch : search;
  expect(criteria).toMatchObject({ checkinDate: inDays(2), checkoutDate: inDays(5) });
  expect(navigate).toHaveBeenLastCalledWith('AppStack', {
    screen: 'MainStack',
    params: {
      screen: 'Bnb',
      params: { bnbId: 1001, bnbName: '燈籠街飯店', fromSearch: true, isFromProperty: fromProperty },
    },
  });
});
