import { useLocale } from '@/core/locale';
import type { CheckoutCoupon } from '@/data/http';
import { COUPON_STATUS, COUPON_TYPE } from '@/data/rules/coupons';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import {
  Card,
  Content,
  Divider,
  ErrorBox,
  ErrorText,
  getTicketLook,
  Label,
  LabelColumn,
  SubTitle,
  Texts,
  Title,
} from './CouponTicket.styles';

export type TicketCoupon = Pick<CheckoutCoupon, 'code' | 'couponType' | 'displayText'> & {
  title?: string | null;
  subTitle?: string | null;
  /** The whole line that says until when the coupon can be used. */
  expireDate?: string;
  errorMessage?: string;
  /** `COUPON_STATUS` */
  displayStatus: string;
};

type CouponTicketProps = {
  coupon: TicketCoupon;
  /** One of several to choose from. */
  isListedCoupon?: boolean;
  /** Also called for coupons that can't be used: what a press on them does is the list's business. */
  handleClickCoupon?: () => void;
};

const ICONS: Record<string, { type: string; name: string }> = {
  [COUPON_TYPE.MANUAL]: { type: 'facility', name: 'ticket' },
  [COUPON_TYPE.OV_COUPON]: { type: 'line', name: 'tag' },
  [COUPON_TYPE.NEW_MEMBER]: { type: 'line', name: 'user' },
  [COUPON_TYPE.REVIEW]: { type: 'line', name: 'star' },
};

export function CouponTicket({ coupon, isListedCoupon = false, handleClickCoupon }: CouponTicketProps) {
  const { code, couponType = '', title, subTitle, displayText, expireDate, errorMessage, displayStatus } = coupon;
  const look = getTicketLook(displayStatus);
  const icon = ICONS[couponType];
  const showsExpireDate = couponType !== COUPON_TYPE.OV_COUPON && !displayText && !!expireDate;

  return (
    <Card
      testID={`coupon-${code ?? ''}`}
      role={handleClickCoupon && 'button'}
      onPress={() => handleClickCoupon?.()}
      $look={look}
      $isListed={isListedCoupon}
    >
      <Content>
        {!!isListedCoupon && (
          <>
            {!!icon && <Icon {...icon} size={40} gapWidth={0} color={look.mark} />}
            <Divider $look={look} />
          </>
        )}
        <Texts>
          <Title $look={look}>{title}</Title>
          {!!subTitle && <SubTitle>{subTitle}</SubTitle>}
          {!!showsExpireDate && <SubTitle>{expireDate}</SubTitle>}
          {!!errorMessage && (
            <ErrorBox>
              <ErrorText>{errorMessage}</ErrorText>
            </ErrorBox>
          )}
        </Texts>
        {isListedCoupon && displayStatus !== COUPON_STATUS.IS_DISABLED && <StatusLabel displayStatus={displayStatus} />}
      </Content>
    </Card>
  );
}

function StatusLabel({ displayStatus }: { displayStatus: string }) {
  const { t } = useLocale();
  return (
    <LabelColumn>
      {displayStatus === COUPON_STATUS.NORMAL && <Label>{t('check.coupon.label.apply')}</Label>}
      {displayStatus === COUPON_STATUS.IS_SELECTED && (
        <>
          <Icon type="solid" name="check-circle" size={20} gapWidth={0} color={colors.success[5]} />
          <Label>{t('check.coupon.label.applied')}</Label>
        </>
      )}
    </LabelColumn>
  );
}
