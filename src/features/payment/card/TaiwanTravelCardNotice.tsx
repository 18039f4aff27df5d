import { useLocale } from '@/core/locale';
import { Content, Dot, NoticeRow, TravelCard, TravelCardTitle } from '../notices.styles';

/** Cards that the state gives its officials for travelling at home are taken too. */
export function TaiwanTravelCardNotice() {
  const { t } = useLocale();
  return (
    <TravelCard testID="travel-card-notice">
      <TravelCardTitle>{t('payment_travel_card')}</TravelCardTitle>
      {[t('payment_travel_card_desc1'), t('payment_travel_card_desc2')].map((text) => (
        <NoticeRow key={text}>
          <Dot>•</Dot>
          <Content>{text}</Content>
        </NoticeRow>
      ))}
    </TravelCard>
  );
}
