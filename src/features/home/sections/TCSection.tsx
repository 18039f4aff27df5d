/*
 * Shows a decorated card with a phone text and a button that hands a `tel:` address to the
 * platform. Both the number and the value shown in the text are looked up under the cruise entry,
 * so they have to be changed together.
 */
import { useLocale } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';
import { CONTACT_TEL_DATA, CONTACT_TEL_EXT } from '@/data/rules/customerService';
import { openExternal } from '@/platform/openExternal';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import {
  Band,
  BlueCard,
  Circle,
  CircleIcon,
  Decoration,
  PhoneRow,
  Text,
  Title,
  WhiteButton,
  WhiteButtonText,
} from './contactCards.styles';

/**
 * Built once when the module loads. The `CONTACT_TEL_EXT` value is not part of it and appears in
 * the card's text instead.
 */
const DIAL_ADDRESS = `tel:${CONTACT_TEL_DATA[BNB_TYPE.CRUISE]}`;

/** Invites the guest to call a travel consultant. */
export function TCSection() {
  const { t } = useLocale();
  // The decorations are positioned absolutely and come first, so the content is drawn over them.
  // The card's hidden overflow cuts off the one that starts at -16.
  return (
    <Band>
      <BlueCard>
        <Decoration
          source={require('../../../../assets/images/intersect.png')}
          style={{ top: -16, left: -16, width: 130, height: 130 }}
        />
        <Decoration
          source={require('../../../../assets/images/ellipse_1.png')}
          style={{ right: 16, bottom: 16, width: 40, height: 40 }}
        />
        <Circle>
          <CircleIcon name="conversation" color={colors.primary[7]} />
        </Circle>
        <Title $color={colors.neutral[0]}>{t('index_expert_title')}</Title>
        <Text $color={colors.neutral[0]}>{t('index_expert_desc')}</Text>
        <PhoneRow>
          <Icon type="solid" name="phone" size={20} gapWidth={8} />
          <Text $color={colors.neutral[0]}>
            {t('index_expert_contact_tel', { n: CONTACT_TEL_EXT[BNB_TYPE.CRUISE] })}
          </Text>
        </PhoneRow>
        <WhiteButton
          testID="home-call-consultant"
          accessibilityRole="button"
          onPress={() => openExternal(DIAL_ADDRESS)}
        >
          <WhiteButtonText>{t('index_expert_btn')}</WhiteButtonText>
        </WhiteButton>
      </BlueCard>
    </Band>
  );
}
