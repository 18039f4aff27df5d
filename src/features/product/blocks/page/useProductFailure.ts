import { useLocale } from '@/core/locale';
import { getErrorCode } from '@/data/http';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { useScreen, useWayHome, useWhenInFront } from '@/navigation';
import { showAlert } from '@/platform/showAlert';

type Failure = {
  /** Of the product's request. */
  error: unknown;
  /** A record is there all the same. */
  hasProduct: boolean;
  /** A link named no product. */
  isNowhere: boolean;
};

const GONE_CODES: readonly unknown[] = [
  API_ERROR_CODES.BNB_NOT_FOUND,
  API_ERROR_CODES.ACTIVITY_NOT_FOUND,
  API_ERROR_CODES.GROUP_NOT_FOUND,
  API_ERROR_CODES.GROUP_NOT_PACKAGE,
  API_ERROR_CODES.CRUISE_NOT_FOUND,
];

/** Leads away from a page that has no product to show. */
export function useProductFailure({ error, hasProduct, isNowhere }: Failure): void {
  const { t } = useLocale();
  const screen = useScreen();
  const goHome = useWayHome();
  const isGone = isNowhere || GONE_CODES.includes(getErrorCode(error));
  const isFailed = !!error && !hasProduct;

  useWhenInFront(isGone ? 'gone' : isFailed && 'failed', () => {
    if (isGone) {
      showAlert(t('alert.wording.bnb_not_available'), undefined, [{ onPress: goHome }], { cancelable: false });
    } else {
      showAlert(t('alert.wording.unexpected_error'));
      screen.close();
    }
  });
}
