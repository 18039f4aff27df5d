import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { api } from '@/data/http';
import { queryClient } from '@/data/queryClient';
import { store } from '@/data/store';
import { navigate } from '@/navigation';
import { BnbList } from './BnbList';

const params = {};
jest.mock('../list/useListReports');
jest.mock('@/platform/Animation', () => ({ Animation: () => null }));
jest.mock('@/navigation', () => ({
  ...jest.requireActual('@/navigation/routeNames'),
  navigate: jest.fn(),
  useDeed: (deed: unknown) => [deed, false],
  useIsFocused: () => false,
  useRouteKey: () => 'list',
  useRouteParams: () => params,
  useScreen: () => ({}),
}));

afterEach(() => queryClient.clear());

// Route parameters reach logs and, in a browser, could reach its history.
test("a stay opens without the member's token", async () => {
  const stay = { id: 7, name: 'Harbour House', image: '', typeId: 1, price: 1, originalPrice: 1 };
  const answer = { rows: [stay], totalBnbs: 1, totalRooms: 1, matchType: 'city', advancedSearchOptions: [] };
  jest.spyOn(api.list, 'fetchBnbList').mockResolvedValue({ data: answer } as never);
  jest.spyOn(api.list, 'fetchPromotionList').mockResolvedValue({ success: [] });
  jest.spyOn(api.favorite, 'fetchFavoriteIds').mockResolvedValue({ data: { bnbIds: [] } } as never);
  store.dispatch({ type: 'LOGIN_SUCCESSED', member: { id: 1 }, token: 'secret' });
  await render(
    <QueryClientProvider client={queryClient}>
      <Provider store={store}>
        <BnbList />
      </Provider>
    </QueryClientProvider>,
  );
  await fireEvent.press(await screen.findByTestId('bnb-card-7'));
  expect(navigate).toHaveBeenCalledWith('Bnb', {
    bnbId: 7,
    bnbName: 'Harbour House',
    criteria: store.getState().search.criteria,
  });
});
