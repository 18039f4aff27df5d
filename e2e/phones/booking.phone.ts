import { onPhones } from './phone.ts';

onPhones('a visitor finds a stay, books it and pays by card', async (phone) => {
  const { start, press, fill, choose, shown, reach, backend } = phone;
  await start();
  await reach('Index');

  await press('destination-select-btn');
  await fill('keyword-input', 'Taipei');
  await press('destination-option-1');
  await press('next-step-btn');
  await press('quantity-search-btn');

  await press('bnb-card-1001');
  await press('room-more-12');
  await press('plan-book-btn', 'rateplan-12-121');
  await fill('contact-firstName', 'Ann');
  await fill('contact-lastName', 'Lee');
  await fill('contact-phoneNumber', '912345678');
  await fill('contact-email', 'ann@example.test');
  await fill('contact-emailConfirm', 'ann@example.test');
  await fill('check-password', 'secret-12');
  await press('check-next-step');
  await choose('check-in-time', '16:00');
  await press('acceptTerms1');
  await press('acceptTerms2');
  await press('check-submit');

  // No build of this repository has the gateway, and the screen must draw all the same.
  await reach('Payment');
  phone.linkGateway();
  await choose('cardMonth', '12');
  await choose('cardYear', String((new Date().getFullYear() + 1) % 100));
  await fill('cardNumber', '4000 0000 0000 3220');
  await fill('cardCcv', '123');
  await fill('cardHolderNameEn', 'ANN LEE');
  await fill('cardHolderEmail', 'ann@example.test');
  await press('payment-submit');
  await phone.pressInPage('approve');
  await shown({ text: 'Your booking is confirmed' });
  expect((await backend.read<object[]>('orders')).at(-1)).toMatchObject({ itemId: 1001, paid: 3000 });
});
