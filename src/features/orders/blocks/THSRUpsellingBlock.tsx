import { useLocale } from '@/core/locale';
import { UpsellingInfoBlock, UpsellingTitle } from '@/features/pricing/blocks/upselling.styles';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import {
  Block,
  BlockDivider,
  CountDivider,
  CountLabel,
  CountRow,
  Counts,
  CountValue,
  From,
  HeadRow,
  Info,
  PropertyName,
  PropertyRow,
} from './THSRUpsellingBlock.styles';

type CountProps = { passengerCount: number; ticketCount: number };

export type THSRUpsellingBlockProps = Partial<CountProps> & {
  /** What the tickets were added to. */
  bnbName: string;
  /** On the page of the add-on's order, where the property's name leads to the order that it was added to. */
  isFromOrderDetail?: boolean;
  navToMainOrderDetailPage?: () => void;
  navToViewPage?: () => void;
};

/** The head of every page about rail tickets that were added to an order. */
export function THSRUpsellingBlock({
  bnbName,
  isFromOrderDetail = false,
  navToMainOrderDetailPage,
  navToViewPage,
  passengerCount = 0,
  ticketCount = 0,
}: THSRUpsellingBlockProps) {
  const { t } = useLocale();
  const open = isFromOrderDetail ? navToMainOrderDetailPage : navToViewPage;
  return (
    <Block testID="thsr-upselling-block">
      <HeadRow>
        <UpsellingInfoBlock>
          <UpsellingTitle>{t('success_block_add_on_subtitle')}</UpsellingTitle>
        </UpsellingInfoBlock>
        <PlaceHolderFastImage
          source={require('../../../../assets/images/thsr_logo.png')}
          defaultSource={require('../../../../assets/images/empty_bnb_img_square.png')}
          style={{ width: 56, height: 56, borderRadius: 4 }}
        />
      </HeadRow>
      <BlockDivider />
      <PropertyRow testID="thsr-upselling-parent" onPress={() => open?.()}>
        <UpsellingInfoBlock>
          <From>{t('order_detail_upselling_from')}</From>
          <PropertyName>{bnbName}</PropertyName>
        </UpsellingInfoBlock>
        <Icon name="link" size={20} gapWidth={0} color={colors.primary[5]} />
      </PropertyRow>
      {!isFromOrderDetail && (
        <>
          <BlockDivider />
          <Info>{t('success_block_add_on_des2')}</Info>
        </>
      )}
      {passengerCount > 0 && ticketCount > 0 && (
        <>
          <BlockDivider />
          <THSRUpsellingSubOrderInfo passengerCount={passengerCount} ticketCount={ticketCount} />
        </>
      )}
    </Block>
  );
}

export function THSRUpsellingSubOrderInfo({ passengerCount, ticketCount }: CountProps) {
  const { t } = useLocale();
  return (
    <Counts>
      <CountRow>
        <CountLabel>{t('check_block_ticket_total_people')}</CountLabel>
        <CountValue>{t('pre-check_upselling_people_count', { count: passengerCount })}</CountValue>
      </CountRow>
      <CountDivider />
      <CountRow>
        <CountLabel>{t('check_block_ticket_total_number')}</CountLabel>
        <CountValue>{t('check_block_ticket_count', { count: ticketCount })}</CountValue>
      </CountRow>
    </Counts>
  );
}
