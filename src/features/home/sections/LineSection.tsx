/*
 * Draws a green card with an invitation and a button that opens the community link through
 * `openExternal`. The account ID in the text and the link behind the button both come from
 * `envConfig`, so neither is written out here.
 */
import { Image } from 'expo-image';

import { envConfig } from '@/core/config';
import { useLocale } from '@/core/locale';
import { openExternal } from '@/platform/openExternal';
import { colors } from '@/ui/tokens';
import {
  Band,
  Circle,
  CircleIcon,
  Decoration,
  GreenButton,
  GreenButtonText,
  GreenCard,
  LINE_GREEN,
  Text,
  Title,
} from './contactCards.styles';

/** Invites the guest to the agency's LINE community. */
export function LineSection() {
  // The name `lineId` has to match the placeholder in the translated message. The decorations come
  // before the texts because React Native draws later siblings on top, so the words stay readable
  // where they overlap.
  const { t } = useLocale();
  return (
    <Band $isContinued>
      <GreenCard>
        <Decoration
          source={require('../../../../assets/images/light.png')}
          style={{ top: 0, left: 0, width: 130, height: 110 }}
        />
        <Decoration
          source={require('../../../../assets/images/mascot.png')}
          style={{ right: 8, bottom: 8, width: 80, height: 80 }}
        />
        <Circle>
          <CircleIcon name="gift" color={LINE_GREEN} />
        </Circle>
        <Title $color={colors.neutral[8]}>{t('index_line_title')}</Title>
        <Text $color={colors.neutral[8]}>{t('index_line_desc', { lineId: envConfig.LINE_ACCOUNT_ID })}</Text>
        <GreenButton
          testID="home-join-line"
          accessibilityRole="button"
          onPress={() => openExternal(envConfig.LINE_COMMUNITY_LINK)}
        >
          <Image source={require('../../../../assets/images/line.png')} style={{ width: 16, height: 16 }} />
          <GreenButtonText>{t('index_line_btn')}</GreenButtonText>
        </GreenButton>
      </GreenCard>
    </Band>
  );
}
