import { onPhones } from './phone.ts';

onPhones('the map comes back to where it was left, and to the destination of another search', async (phone) => {
  const { start, press, reach, all, rest, back } = phone;
  const setCamera = jest.spyOn(require('react-native-maps').default.prototype, 'setCamera');
  const { navigate } = require('@/navigation');
  // Android puts the map back where the guest left it, whatever it was told under the cover, and says that it is ready.
  async function comeBack() {
    await reach('MapList');
    setCamera.mockClear();
    all({ type: 'MapView' })[0]!.props.onMapReady();
    await rest();
  }

  await start('orvane://list/tw/taipei-city/city/taipei-city');
  await press('map-button');
  await reach('MapList');
  navigate('Bnb', { bnbId: 1001 });
  await reach('Bnb');
  back();
  await comeBack();
  expect(setCamera).not.toHaveBeenCalled();

  navigate('SearchStack', { screen: 'QuantityPicker', params: { fromMap: true } });
  await press('quantity-search-btn');
  await comeBack();
  expect(setCamera).toHaveBeenCalledWith(expect.objectContaining({ center: { latitude: 25.044, longitude: 121.528 } }));
});
