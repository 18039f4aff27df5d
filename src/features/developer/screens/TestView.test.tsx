import { render, screen } from '@testing-library/react-native';

import { TestView } from './TestView';

jest.mock('@/platform/manifest', () => ({
  manifestExtra: {
    environment: 'production',
    envConfig: require('../../../../config/readSettings').readSettings('production'),
  },
  isProductionBuild: true,
}));
jest.mock('@/navigation', () => ({ ...jest.requireActual('@/navigation'), useIsFocused: () => true }));

test('a production build tells its facts, but has no tests and nothing that would pay', async () => {
  await render(<TestView />);
  expect(screen.getByTestId('fact-Environment')).toHaveTextContent('Environment: production');
  expect(screen.queryByTestId('developer-tests')).toBeNull();

  const fixtures = jest.requireActual<typeof import('../fixtures')>('../fixtures');
  expect(fixtures.TEST_PAYMENT_PARAMS.orderPayment.paymentToken).toBe('');
  expect(fixtures.TEST_SUCCESS_PARAMS.orderPayment.paymentToken).toBe('');
  expect(fixtures.getTestCard()).toMatchObject({ cardNumber: '', ccv: '' });
});
