import { httpClient } from '@/data/http';
import { ANSWER_LOST } from './paymentState';
import { checkOrderTransform } from './wallets';

test.each([
  ['accepts, and the order is paid', { status_code: 200 }, 0],
  ['refuses', { status_code: 924 }, 924],
  ['says 0, which is no acceptance', { status_code: 0 }, ANSWER_LOST],
  ['gives no code', {}, ANSWER_LOST],
])('after a minute of checks the gateway %s', async (_, data, code) => {
  jest.spyOn(httpClient, 'post').mockResolvedValue({ data });
  jest.spyOn(httpClient, 'get').mockResolvedValue({ status: { code: 0 } });
  const outcome = await checkOrderTransform({
    channel: 'line_pay',
    recTradeId: 'trade',
    order: { id: 'T1', paymentToken: 'token' },
    elapsed: { ms: 60_000 },
    isWanted: () => true,
  });
  expect(outcome).toBe(code);
});
