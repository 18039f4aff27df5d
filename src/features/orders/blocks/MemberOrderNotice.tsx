import { useLocale } from '@/core/locale';
import type { HouseRule, RtxNotices } from '@/data/http';
import * as Order from '@/features/pricing/blocks/orderSection.styles';
import { ListDotItem } from './ListDotItem';
import { getRtxNoticeItems } from './orderTexts';

type MemberOrderNoticeProps = { rtx?: RtxNotices | null; specialNotices?: HouseRule['specialNotices'] };

/** The fine print of a booking. */
export function MemberOrderNotice({ rtx, specialNotices = {} }: MemberOrderNoticeProps) {
  const { t, formatMoney } = useLocale();
  const items = getRtxNoticeItems(rtx, formatMoney);
  const sendsManual = Boolean(specialNotices.extraHouseManual);
  if (items.length === 0 && !sendsManual) return null;

  return (
    <Order.Container testID="order-notice">
      <Order.Content>
        <Order.Block>
          <Order.TitleWrapperRow>
            <Order.Title>{t('check.subtitle.notice')}</Order.Title>
          </Order.TitleWrapperRow>
          {!!sendsManual && (
            <Order.TitleWrapperRow>
              <Order.SpecialNotice>{t('member.notice_addtionalnote_1')}</Order.SpecialNotice>
            </Order.TitleWrapperRow>
          )}
          {items.length > 0 && (
            <Order.TitleWrapperRow>
              {items.map((text, index) => (
                <ListDotItem key={index} text={text} />
              ))}
            </Order.TitleWrapperRow>
          )}
        </Order.Block>
      </Order.Content>
    </Order.Container>
  );
}
