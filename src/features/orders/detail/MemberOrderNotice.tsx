/*
 * Gathers the notices of a booking under one title, or draws nothing when there are none. They
 * come from three independent sources: the house manual, the eSIM guide and the booking's own
 * notice items. Each has its own row, shown in that order.
 */
import { useLocale } from '@/core/locale';
import type { HouseRule, RtxNoticeShape } from '@/data/http';
import * as Order from '@/features/pricing/blocks/orderSection.styles';
import { ListDotItem } from '../blocks/ListDotItem';
import { getRtxNoticeItems } from '../blocks/orderTexts';
import { getESimNoticeItems, renderTextWithHighLightText } from '../esim/esimGuides';

type MemberOrderNoticeProps = {
  rtx?: RtxNoticeShape | null;
  specialNotices?: HouseRule['specialNotices'];
  /** An eSIM was ordered, which has to be installed with care. */
  isUsimsa?: boolean;
};

/** The fine print of a booking. */
export function MemberOrderNotice({ rtx, specialNotices = {}, isUsimsa = false }: MemberOrderNoticeProps) {
  const { t, formatMoney } = useLocale();
  const items = getRtxNoticeItems(rtx, formatMoney);
  // Only the presence of the manual counts here. What appears is a fixed sentence, not the
  // manual's text.
  const sendsManual = Boolean(specialNotices.extraHouseManual);
  // Without this check an order with no notices would still show the title over an empty section.
  // A new kind of notice has to be added to this condition too.
  if (items.length === 0 && !sendsManual && !isUsimsa) return null;

  // The eSIM entries use their message key as React key, so no two of them may share the same
  // text.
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
          {!!isUsimsa && (
            <Order.TitleWrapperRow>
              {getESimNoticeItems().map(({ text, subText, link, replaceText }) => (
                <ListDotItem
                  key={text}
                  text={renderTextWithHighLightText(
                    { localeKey: text, linkText: subText, linkUrl: link, replaceText },
                    t,
                  )}
                />
              ))}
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
