/*
 * Draws a fixed list of features, each an icon with a title and a description, in the order of the
 * array. It takes no props and loads nothing.
 */
import { type MessageKey, useLocale } from '@/core/locale';
import { Description, FeatureIcon, Row, Texts, Title, Wrapper } from './OVFeature.styles';

/**
 * `title` doubles as the React key, so two entries must not share one. `MessageKey` lets the type
 * checker reject a key that does not exist.
 */
const FEATURES: { icon: number; title: MessageKey; description: MessageKey }[] = [
  {
    icon: require('../../../../assets/icon/ov-feature/price.png'),
    title: 'member.content.free_service.title',
    description: 'member.content.free_service.description',
  },
  {
    icon: require('../../../../assets/icon/ov-feature/room.png'),
    title: 'member.special.one_stop_service.title',
    description: 'member.special.one_stop_service.description',
  },
  {
    icon: require('../../../../assets/icon/ov-feature/review.png'),
    title: 'member.special.app_service.title',
    description: 'member.special.app_service.description',
  },
  {
    icon: require('../../../../assets/icon/ov-feature/service.png'),
    title: 'member.special.customer_support.title',
    description: 'member.special.customer_support.description',
  },
];

/** What the agency offers. */
export function OVFeature() {
  // The array holds only message keys, and `t` is applied while drawing, so a change of locale
  // reaches the texts.
  const { t } = useLocale();
  return (
    <Wrapper testID="home-features">
      {FEATURES.map(({ icon, title, description }) => (
        <Row key={title}>
          <FeatureIcon source={icon} />
          <Texts>
            <Title>{t(title)}</Title>
            <Description>{t(description)}</Description>
          </Texts>
        </Row>
      ))}
    </Wrapper>
  );
}
