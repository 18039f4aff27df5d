/*
 * Checks which texts the price block shows to a logged-in member, and in what order. Each case
 * sets the props of one kind of price and lists the complete texts expected, so one too many fails
 * as surely as one missing.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { OvLocale } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { createStore } from '@/data/store/store';
import { PlanPriceInfo } from './PlanPriceInfo';

/**
 * 800 out of 1000 is eight tenths, which the zh-tw wording writes as "8 折".
 */
const sale = { defaultPrice: 1000, discountPrice: 800 };
/**
 * The 700 appears in none of the expected lists: the tag carries only its name, and the price
 * stays 800.
 */
const member = { hasMemberDiscountPrice: true, memberDiscountPrice: 700 };
const partner = { partnerNameHash: PARTNER_NAME_HASH.Halcyra };

// Each row holds a name for the title, the props, and the texts from top to bottom. The partner
// rows show that `useDiscount` has no effect there, while `usePartnerDiscount` brings back the tag
// and the struck-out price.
test.each([
  ['a sale', { ...sale, useDiscount: true }, ['8 折', 'TWD 1,000', 'TWD 800']],
  ['a sale for members too', { ...sale, ...member, useDiscount: true }, ['8 折', '會員價', 'TWD 1,000', 'TWD 800']],
  ['no sale', { ...sale, ...member }, ['TWD 800']],
  ['the partner programme', { ...sale, ...member, ...partner, useDiscount: true }, ['會員價', 'TWD 800']],
  ["the partner's own sale", { ...sale, ...partner, usePartnerDiscount: true }, ['8 折', 'TWD 1,000', 'TWD 800']],
  ['a stay with rail tickets', { ...sale, bnbTypeId: BNB_TYPE.THSR_BNB }, ['TWD 800', '元起']],
  ['a cruise', { ...sale, bnbTypeId: BNB_TYPE.CRUISE }, ['TWD 800', '/人']],
  ['a cruise in a sheet', { ...sale, bnbTypeId: BNB_TYPE.CRUISE, isModal: true }, ['TWD 800']],
  ['a group tour', { ...sale, isGroup: true }, ['TWD 800', '/人']],
])('what a member reads about the price of %s', async (_, price, expected) => {
  // Must come before the render, as the expected words and the currency depend on it.
  OvLocale.init({ locale: 'zh-tw', currency: 'TWD' });
  // A new store for each case, logged in by the action below; without the login no case could show
  // the member tag.
  const store = createStore();
  store.dispatch({ type: 'LOGIN_SUCCESSED', token: 'member-1', member: { id: 1 } });
  await render(
    <Provider store={store}>
      <PlanPriceInfo {...price} />
    </Provider>,
  );
  // The pattern skips empty texts. Comparing `children` means each text has to hold a single
  // string.
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(expected);
});
