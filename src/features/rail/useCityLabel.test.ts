import { renderHook } from '@testing-library/react-native';

import { useTHSRBnbListFilterStore } from '@/data/store/useTHSRBnbListFilterStore';
import { useCityLabel } from './useCityLabel';

test.each([
  ['green-island', 'Green Island'],
  ['__proto__', '__proto__'],
  ['constructor', 'Constructor'],
])('a link to the unknown city %s is called %s', async (city, label) => {
  useTHSRBnbListFilterStore.setState(({ searchCriteria }) => ({ searchCriteria: { ...searchCriteria, city } }));
  expect((await renderHook(useCityLabel)).result.current).toBe(label);
});
