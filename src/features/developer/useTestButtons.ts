import { envConfig, openInAppBrowser } from '@/core/config';
import { dateLibrary, useLocale } from '@/core/locale';
import { requestAppReview, ZuRivivere } from '@/core/tracking';
import { wait } from '@/core/utils';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { clearBrowsingHistory, setPromptRatingTime } from '@/data/store/app';
import { getBnb } from '@/data/store/bnb';
import { logout } from '@/data/store/user';
import { useAppLoading } from '@/data/useAppLoading';
import { navigate, ROUTE_NAME_MAP, type RouteName, useDeed, useScreen } from '@/navigation';
import { cookies } from '@/platform/cookies';
import { crashReports } from '@/platform/crashReports';
import { promptText } from '@/platform/promptText';
import { showAlert } from '@/platform/showAlert';
import { useActionSheet } from '@/platform/useActionSheet';
import { MARKDOWN_SAMPLE, TEST_CHECK_PARAMS, TEST_PAYMENT_PARAMS, TEST_SUCCESS_PARAMS } from './fixtures';
import { paymentTests } from './paymentTests';
import { testLinks } from './testLinks';
import { getMessage, type useReports } from './useReports';

const CHECK_DELAY_MS = 4500;

// Their parameters are as bare as those of old links, which every screen must bear.
const openIn = (stack: 'MainStack' | 'OrderStack' | 'AppStack') => (screen: RouteName, params?: object) =>
  navigate(stack, { screen, params } as never);
const openMain = openIn(ROUTE_NAME_MAP.MAIN_STACK);
const openOrder = openIn(ROUTE_NAME_MAP.ORDER_STACK);
const openApp = openIn(ROUTE_NAME_MAP.APP_STACK);

type TestButton = [label: string, onPress: () => void];

type Inputs = { reports: ReturnType<typeof useReports>; onDialog: () => void; onMessage: (text: string) => void };

/** Everything that can be tried out by hand, in the order of the grid. */
export function useTestButtons({ reports, onDialog, onMessage }: Inputs): TestButton[] {
  const { currency } = useLocale();
  const dispatch = useAppDispatch();
  const screen = useScreen();
  const appLoading = useAppLoading();
  const token = useAppSelector(({ user }) => user.token);
  const criteria = useAppSelector(({ search }) => search.criteria);
  const { showActionSheetWithOptions } = useActionSheet();

  async function tellLate(title: string, message?: string) {
    if (await screen.whenInFront()) showAlert(title, message);
  }
  const { testApplePay, testDirectPay, testWallet } = paymentTests(tellLate);

  const setRatingTime = (daysAgo: number) =>
    dispatch(setPromptRatingTime(dateLibrary().subtract(daysAgo, 'day').format()));

  function crash() {
    ZuRivivere.logError(new Error('test for send error message'));
    crashReports.crash();
  }

  const [openCheck] = useDeed(async () => {
    dispatch(getBnb({ id: TEST_CHECK_PARAMS.bnbId, criteria, currency, token }));
    appLoading.raise();
    await wait(CHECK_DELAY_MS);
    if (!(await screen.whenInFront())) return;
    appLoading.handOver();
    openMain(ROUTE_NAME_MAP.CHECK, { ...TEST_CHECK_PARAMS, criteria });
  });

  const [openBrowser] = useDeed(() => openInAppBrowser(envConfig.WEB_DOMAIN, (error) => tellLate(getMessage(error))));

  const showMenu = () =>
    showActionSheetWithOptions({ options: ['Copy Email', 'Send Email', 'Cancel'], cancelButtonIndex: 2 }, (index) => {
      if (index === 0) onMessage('複製成功');
    });

  return [
    ['Test Hidden View', testLinks.hiddenCruise],
    ['Check for Update', reports.checkForUpdate],
    ['Test Sentry Exception', reports.testSentryException],
    ['Test Sentry Message', reports.testSentryMessage],
    ['Test ZuRivivere.logError', reports.testZuRivivereError],
    ['Test T&A Check Page', () => openMain(ROUTE_NAME_MAP.ACTIVITY, { activityId: 66632 })],
    ['Test T&A Order Detail Page', () => openOrder(ROUTE_NAME_MAP.ORDER_DETAIL, { orderId: 'T202509240151' })],
    [
      'Open THSR Promotion Deep Link (with hash)',
      () => promptText('請輸入 hash（可留空）', '例如：thsr-discount', testLinks.railPromotion),
    ],
    ['Open THSR Promotion Page', () => openMain(ROUTE_NAME_MAP.THSR_PROMOTION_PAGE)],
    ['Button View', () => navigate(ROUTE_NAME_MAP.BUTTON_VIEW)],
    ['Popover View', () => navigate(ROUTE_NAME_MAP.POPOVER_VIEW)],
    ['Font View', () => navigate(ROUTE_NAME_MAP.FONT)],
    ['Open Item List', () => openMain(ROUTE_NAME_MAP.BNB_LIST)],
    ['Open Login', () => openApp(ROUTE_NAME_MAP.LOGIN_STACK)],
    ['Make a Crash', crash],
    ['Open Test Bnb', () => openMain(ROUTE_NAME_MAP.BNB, { bnbId: '30039' })],
    ['Open Check', openCheck],
    ['Open Payment', () => openMain(ROUTE_NAME_MAP.PAYMENT, TEST_PAYMENT_PARAMS)],
    ['Open Success', () => openMain(ROUTE_NAME_MAP.SUCCESS, TEST_SUCCESS_PARAMS)],
    ['Open Review', () => openApp(ROUTE_NAME_MAP.REVIEW, {})],
    ['Open Markdown', () => navigate(ROUTE_NAME_MAP.MARKDOWN, { title: 'Markdown', content: MARKDOWN_SAMPLE })],
    ['Clear Browsing History', () => dispatch(clearBrowsingHistory())],
    ['Logout', () => dispatch(logout({ token }))],
    ['Open In-App Browser', openBrowser],
    ['Request Rating', () => requestAppReview()],
    ['Set Last Prompt Rating Time (-7 Days)', () => setRatingTime(7)],
    ['Set Last Prompt Rating Time (-30 Days)', () => setRatingTime(30)],
    ['Clear Cookies', cookies.clear],
    ['Get Cookies', () => cookies.read(envConfig.ZORVIK_API_URL)],
    ['Test TapPay Direct Pay', testDirectPay],
    ['Test TapPay Apple Pay', testApplePay],
    ['Test Tappay Line Pay', () => testWallet('getLinePayPrime')],
    ['Test Tappay JKO Pay', () => testWallet('getJKOPayPrime')],
    ['Show Modal', onDialog],
    ['Show Menu', showMenu],
    ['Test Activity View', () => openMain(ROUTE_NAME_MAP.ACTIVITY, { activityId: 58447 })],
    ['Activity Package View', testLinks.packageActivity],
    ['Test Group View', () => openMain(ROUTE_NAME_MAP.GROUP_VIEW, { isGroup: true, activityId: 62980 })],
    ['Balance Payment Page', () => openOrder(ROUTE_NAME_MAP.BALANCE_PAYMENT, { orderId: 'T202411270055' })],
    ['Test Cruise View', () => openMain(ROUTE_NAME_MAP.CRUISE_VIEW, { activityId: 70154 })],
    ['Open Video', () => openMain(ROUTE_NAME_MAP.YOUTUBE_MODAL, { videoId: envConfig.TEST_VIDEO_ID })],
    ['Group List', testLinks.groupList],
    ['Cruise List', testLinks.cruiseList],
    [
      'Order Detail',
      () =>
        promptText('Enter orderId', 'Example: T201811130000', (orderId) =>
          openOrder(ROUTE_NAME_MAP.ORDER_DETAIL, { orderId }),
        ),
    ],
    [
      'Package Page',
      () => openMain(ROUTE_NAME_MAP.PACKAGE, { type: 'cruise', mainTab: 'cruise-to-jpkr', subTab: 'kaohsiung-to-jp' }),
    ],
    ['Journey Page', () => openMain(ROUTE_NAME_MAP.JOURNEY, { type: 'resort-world-one', subTab: 'kl9-trip' })],
    ['THSR Bnb List', () => openMain(ROUTE_NAME_MAP.THSR_BNB_LIST)],
  ];
}
