import { useLocale } from '@/core/locale';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Separator } from '@/ui/widgets/Separator';
import { Description, Name, OriginBlock, OriginNames, OriginRow } from '../upselling/upselling.styles';

type MemberOrderUpsellingLinkSectionProps = { bnbName: string; navToViewPage: () => void };

/** Names the product that an order was added to. */
export function MemberOrderUpsellingLinkSection({ bnbName, navToViewPage }: MemberOrderUpsellingLinkSectionProps) {
  const { t } = useLocale();
  return (
    <OriginBlock testID="order-parent" onPress={() => navToViewPage()}>
      <Separator margin="0" />
      <OriginRow>
        <OriginNames>
          <Description>{t('order_detail_upselling_from')}</Description>
          <Name>{bnbName}</Name>
        </OriginNames>
        <Icon name="link" size={20} gapWidth={0} color={colors.primary[5]} />
      </OriginRow>
    </OriginBlock>
  );
}
