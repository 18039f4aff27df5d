import { getUpsellingErrorMessage } from './orderFailures';

test('a foreign order and a missing one are told the same way', () => {
  expect(getUpsellingErrorMessage('CP22002')).toEqual(getUpsellingErrorMessage('CP22001'));
  expect(getUpsellingErrorMessage('CP22003').message).toBe('check_upselling_invalid_alert_des');
  expect(getUpsellingErrorMessage('CP99999').positiveButtonText).toBe('global.button.back');
});
