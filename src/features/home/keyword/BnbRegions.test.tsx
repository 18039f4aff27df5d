import { fireEvent, render, screen } from '@testing-library/react-native';

import { OvLocale } from '@/core/locale';
import { BnbRegions } from './BnbRegions';

jest.mock('./useBnbRegions', () => ({
  useBnbRegions: () => ({
    data: { regions: [{ id: 1, name: 'Taiwan', subRegions: [{ id: 1, name: '', pois: [taipei] }] }] },
  }),
}));

const taipei = {
  id: 6,
  type: 'city',
  name: 'Taipei',
  city: { id: 6, identifier: 'taipei-city' },
  country: { id: 1, code: 'TW' },
};

const tile = (city: string) => screen.getByTestId(`index_search_accommodation.popular_city.${city}`);

test('a picture leads to its place, and nowhere if the region does not have it', async () => {
  OvLocale.init({ locale: 'en-us' });
  const choose = jest.fn();
  await render(<BnbRegions setQuery={() => undefined} onPress={choose} />);
  await fireEvent.press(tile('taichung'));
  expect(choose).not.toHaveBeenCalled();
  await fireEvent.press(tile('taipei'));
  expect(choose).toHaveBeenCalledWith(expect.objectContaining({ identifier: 'taipei-city', lat: 25.044 }));
});
