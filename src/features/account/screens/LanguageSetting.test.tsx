import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { OvLocale } from '@/core/locale';
import { propertySearchActions } from '@/data/store/propertySearch';
import { searchActions } from '@/data/store/search/search';
import { createStore } from '@/data/store/store';
import { LanguageSetting } from './LanguageSetting';

test('a new language brings its currency, and no price limit of the old one stays', async () => {
  OvLocale.init({ locale: 'zh-tw', currency: 'TWD' });
  const store = createStore();
  const limited = { ...store.getState().search.searchQuery, sliderMin: 1000, sliderMax: 3000 };
  store.dispatch(searchActions.setSearchQuery(limited));
  store.dispatch(propertySearchActions.setSearchQuery(limited));
  await render(
    <Provider store={store}>
      <LanguageSetting />
    </Provider>,
  );

  await act(async () => fireEvent.press(screen.getByTestId('locale-zh-tw')));
  expect(store.getState().search.searchQuery.sliderMin).toBe(1000);

  await act(async () => fireEvent.press(screen.getByTestId('locale-en-us')));
  expect(store.getState().app).toMatchObject({ locale: 'en-us', currency: 'USD' });
  const { search, propertySearch } = store.getState();
  for (const { searchQuery } of [search, propertySearch]) {
    expect(searchQuery).not.toHaveProperty('sliderMin');
    expect(searchQuery).not.toHaveProperty('sliderMax');
  }
});
