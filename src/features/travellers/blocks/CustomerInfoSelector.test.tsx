import { render, screen } from '@testing-library/react-native';

import { CustomerInfoSelector } from './CustomerInfoSelector';

const LIN = { id: 1, lastName: 'Lin', firstName: 'Anan' };
const BABA = { id: 2, lastName: 'Baba', firstName: 'Kenji' };

test.each([
  ['another guest takes the first traveller', undefined, [LIN, BABA], [1]],
  ['the traveller of this guest is deleted', 1, [BABA], []],
])('nobody is filled in when %s', async (_, value, customerInfoList, used) => {
  const change = jest.fn();
  const box = { value, onChange: change };
  await render(<CustomerInfoSelector {...box} customerInfoList={[LIN, BABA]} usedInfoIds={new Set()} />);
  await screen.rerender(
    <CustomerInfoSelector {...box} customerInfoList={customerInfoList} usedInfoIds={new Set(used)} />,
  );
  expect(change).not.toHaveBeenCalled();
});
