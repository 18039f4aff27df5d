/*
 * Fills a page that has no content with a picture and a title, and optionally a subtitle and
 * buttons to go back or reload. Both buttons are drawn by `ActionButton`, so they look and react
 * alike.
 */
import type { ImageSourcePropType } from 'react-native';
import { useLocale } from '@/core/locale';
import { useScreen } from '@/navigation';
import { Button, ButtonText, Picture, Subtitle, Title, Wrapper } from './NoResultPage.styles';

type NoResultPageProps = {
  image: ImageSourcePropType;
  title: string;
  subtitle?: string;
  isSubTitleVisible?: boolean;
  /** Offers a way back to the previous screen. */
  back?: boolean;
  /** Reloads; without it there is no reload button. */
  onPress?: () => void;
};

export function NoResultPage({
  image,
  title,
  subtitle,
  isSubTitleVisible = true,
  back = false,
  onPress,
}: NoResultPageProps) {
  const { t } = useLocale();
  return (
    <Wrapper>
      <Picture source={image} resizeMode="contain" />
      <Title>{title}</Title>
      {!!isSubTitleVisible && <Subtitle>{subtitle}</Subtitle>}
      {!!back && <BackButton />}
      {!!onPress && <ActionButton text={t('error_msg.button.reload')} onPress={onPress} />}
    </Wrapper>
  );
}

/**
 * A component of its own because hooks can't be called conditionally: this way `useScreen` runs
 * only on pages that ask for `back`.
 */
function BackButton() {
  const { t } = useLocale();
  const screen = useScreen();
  return <ActionButton text={t('error_msg.button.back_to_previous_page')} onPress={screen.close} />;
}

/**
 * `onPress` is called without arguments, so handlers such as `screen.close` never receive the
 * press event.
 */
function ActionButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Button
      accessibilityRole="button"
      onPress={() => onPress()}
      style={({ pressed }) => pressed && { backgroundColor: '#1B91C1' }}
    >
      <ButtonText>{text}</ButtonText>
    </Button>
  );
}
