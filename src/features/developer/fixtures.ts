import { envConfig } from '@/core/config';
import { dateLibrary } from '@/core/locale';

// What would open an order or pay for one comes from the settings of the build, which have none in production.

export const TEST_CHECK_PARAMS = {
  bnbId: 12,
  bnbName: '浪漫地點(測試專用請勿下單)',
  roomId: 44742,
  roomCount: 1,
  people: 2,
};

export const TEST_PAYMENT_PARAMS = {
  orderPayment: {
    id: 'T201811130000',
    paymentToken: envConfig.TEST_PAYMENT_TOKEN,
    totalPrice: 600,
    isPaid: false,
  },
  orderPreview: {
    check_in_hour: '16:00',
    credit_channel: 'tappay',
    people: 2,
    currency: { payment: 'TWD' },
    target_price: { final_price: { formatted_payment: 600 } },
  },
  bnb: {
    id: 12,
    hostId: 1,
    name: '浪漫地點(測試專用請勿下單)',
    city: { id: 1, nameEn: 'taipei' },
    country: { id: 1, nameEn: 'Taiwan' },
    checkInInfo: { checkOutTime: '11:00' },
  },
  room: { id: 1, name: '背包客房(不限性別)(測試用)' },
};

export const TEST_SUCCESS_PARAMS = {
  orderPayment: { id: 'T202603180688', paymentToken: envConfig.TEST_SUCCESS_TOKEN },
};

export const getTestCard = () => ({
  cardNumber: envConfig.TEST_CARD_NUMBER,
  dueMonth: '01',
  // The gateway refuses cards that have run out.
  dueYear: dateLibrary().add(1, 'year').format('YY'),
  ccv: envConfig.TEST_CARD_CCV,
});

const CAMPAIGN = 'zh-tw/special/summer/';

export const MARKDOWN_SAMPLE = `[![](${envConfig.CDN_URL}/static/images/default.png)](${envConfig.WEB_DOMAIN}${CAMPAIGN})

BodyTextBodyText

# Heading 1
## Heading 2
### Heading 3
#### Heading 4
##### Heading 5

[Link Here](${envConfig.WEB_DOMAIN}${CAMPAIGN})

---

# Bullet List

- List Item 1
- List Item 1
- List Item 3

# Ordered List

1. List Item 1
2. List Item 1
3. List Item 3

> This is a block quote.
> Lorem ipsum dolor sit amet, consectetur adipiscing elit.
> Sed do eiusmod tempor incididunt ut labore et dolore magna aliqua.

    CodeBlockHere
    CodeBlockHere
    CodeBlockHere
`;
