import type { ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { useLocale } from '@/core/locale';
import { GROUP_GUARANTEE_STATUS } from '@/data/rules/groupAndCruise';
import { SummaryTags } from '@/features/activities/blocks/SummaryTags';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { CampaignTag } from '@/ui/widgets/CampaignTag';
import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { GuaranteedTag } from '../GuaranteedTag';
import {
  Badge,
  BadgeText,
  BadgeWrapper,
  CardPrice,
  Content,
  Descriptions,
  Face,
  Footer,
  Header,
  Inside,
  imageStyle,
  Port,
  PortText,
  TagRow,
  Title,
  Touchable,
} from './Card.styles';

type CardProps = { onCardPress: (event: GestureResponderEvent) => void; testID?: string; children: ReactNode };

/** The face of a result card. Its parts are put into it in the order they are to appear. */
export function Card({ onCardPress, testID, children }: CardProps) {
  return (
    <Face>
      {/* What stands on the card is read out by itself. */}
      <Touchable testID={testID} accessible={false} onPress={onCardPress}>
        <Inside>{children}</Inside>
      </Touchable>
    </Face>
  );
}

/** `image` is an address with the token "{size}". */
function CardImage({ image = '' }: { image?: string }) {
  return (
    <PlaceHolderFastImage
      source={{ uri: getImageWithSize(image, IMAGE_SIZE.LG) }}
      defaultSource={DEFAULT_IMAGE.ACTIVITY}
      style={imageStyle}
    />
  );
}

function HighlightBadge({ children }: { children: ReactNode }) {
  return (
    <Badge $color={colors.success[5]}>
      <Icon type="solid" name="star" size={16} />
      <BadgeText>{children}</BadgeText>
    </Badge>
  );
}

function WordingBadge({ children }: { children: ReactNode }) {
  return (
    <Badge $color={colors.primary[9]}>
      <BadgeText>{children}</BadgeText>
    </Badge>
  );
}

const SHOWN_STATUSES: readonly number[] = [GROUP_GUARANTEE_STATUS.GUARANTEED, GROUP_GUARANTEE_STATUS.NEARLY_GUARANTEED];

function GuaranteedTags({ guaranteeStatus = [] }: { guaranteeStatus?: number[] }) {
  return (
    <TagRow>
      {guaranteeStatus
        .filter((status) => SHOWN_STATUSES.includes(status))
        .map((status) => (
          <GuaranteedTag key={status} guaranteeStatus={status} showIcon />
        ))}
    </TagRow>
  );
}

function DepartureFrom({ portName, iconName = 'map-marker' }: { portName?: string; iconName?: string }) {
  const { t } = useLocale();
  if (!portName) return null;
  return (
    <Port>
      <Icon name={iconName} size={16} color={colors.neutral[6]} />
      <PortText>{t('cruise_list_card_port', { portName })}</PortText>
    </Port>
  );
}

Card.Header = Header;
Card.Image = CardImage;
Card.BadgeWrapper = BadgeWrapper;
Card.HighlightBadge = HighlightBadge;
Card.WordingBadge = WordingBadge;
Card.Content = Content;
Card.GuaranteedTag = GuaranteedTags;
Card.Title = Title;
Card.SummaryTags = SummaryTags;
Card.Descriptions = Descriptions;
Card.DepartureFrom = DepartureFrom;
Card.CampaignTag = CampaignTag;
Card.PriceInfo = CardPrice;
Card.Footer = Footer;
