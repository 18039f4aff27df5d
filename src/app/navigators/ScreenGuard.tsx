/*
 * Catches what a screen throws while it draws, logs it and shows an error page in its place. The
 * flag hasFailed decides between the two: an error sets it, and the reload button clears it, which
 * mounts the children anew with fresh state.
 */
import { useNavigation } from '@react-navigation/native';
import { Component, type ReactElement, type ReactNode } from 'react';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { useAppLoadingWhile } from '@/data/useAppLoading';
import { NoResultPage } from '@/ui/widgets/NoResultPage';

/** A navigator's `screenLayout`: a screen that fails to draw says so, and the rest of the app goes on. */
export const guardScreen = ({ children }: { children: ReactElement }) => <ScreenGuard>{children}</ScreenGuard>;

export class ScreenGuard extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  /**
   * Errors thrown in a press handler don't arrive here, as React hands a boundary only those from
   * drawing and its lifecycle.
   */
  override componentDidCatch(error: unknown) {
    ZuRivivere.logError(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <FailedScreen onReload={() => this.setState({ hasFailed: false })} />;
  }
}

/**
 * A component of its own, because the class above can't call hooks.
 */
function FailedScreen({ onReload }: { onReload: () => void }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  useAppLoadingWhile(false);
  return (
    <NoResultPage
      image={require('../../../assets/images/error.png')}
      title={t('error_msg.title.unknown_error')}
      subtitle={t('error_msg.desc.return_to_the_correct_page')}
      back={navigation.canGoBack()}
      onPress={onReload}
    />
  );
}
