import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { OvLocale } from '@/core/locale';
import { setSearchQuery } from '@/data/store/search/search';
import { createStore } from '@/data/store/store';
import { LanguageSetting } from './LanguageSetting';

test('a new language brings its currency, and no price limit of the old one stays', async () => {
  OvLocale.init({ locale: 'zh-tw', currency: 'TWD' });
  const store = createStore();
  store.dispatch(setSearchQuery({ ...store.getState().search.searchQuery, sliderMin: 1000, sliderMax: 3000 }));
  await render(
    <Provider store={store}>
      <LanguageSetting />
    </Provider>,
  );

  await act(async () => fireEvent.press(screen.getByTestId('locale-zh-tw')));
  expect(store.getState().search.searchQuery.sliderMin).toBe(1000);

  await act(async () => fireEvent.press(screen.getByTestId('locale-en-us')));
  expect(store.getState().app).toMatchObject({ locale: 'en-us', currency: 'USD' });
  expect(store.getState().search.searchQuery).not.toHaveProperty('sliderMin');
  expect(store.getState().search.searchQuery).not.toHaveProperty('sliderMax');
});
