/*
 * Shows the prompt to rate the app and offers two ways out. The rating button opens the store
 * page, records the time and closes the screen; the other button and the backdrop merely close it.
 * That recorded time is what separates a yes from a postponed answer.
 */
import { envConfig } from '@/core/config';
import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { useAppDispatch } from '@/data/store';
import { setPromptRatingTime } from '@/data/store/app';
import { useDeed, useScreen } from '@/navigation';
import { openStorePage } from '@/platform/appReview';
import { deviceInfo } from '@/platform/deviceInfo';
import { Button } from '@/ui/widgets/Button';
import { Backdrop, ButtonPlace, Card, Description, Picture, Title } from './RatingModal.styles';

/** Asks for a rating in the store. Any press beside its buttons closes it. */
export function RatingModal() {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const screen = useScreen();

  // Only this path dispatches setPromptRatingTime, so closing the prompt in another way leaves no
  // mark of a yes. Closing comes last, after the store page was asked for and the time recorded.
  const [rate] = useDeed(() => {
    openStorePage({
      appStoreId: envConfig.APP_STORE_ID,
      androidPackage: deviceInfo.getBundleId(),
      fallbackUrl: envConfig.WEB_DOMAIN,
    });
    dispatch(setPromptRatingTime());
    ZuRivivere.logEvent('main_rate_us', { group: 'good' });
    screen.close();
  });

  // The card lies inside the pressable backdrop and has no press handler itself, so a press on its
  // picture or text reaches the backdrop and closes the screen. The two buttons handle their own
  // presses.
  return (
    <Backdrop testID="rating-backdrop" onPress={screen.close}>
      <Card>
        <Picture source={require('../../../../assets/images/rating.png')} />
        <Title>{t('rate.title')}</Title>
        <Description>{t('rate.description')}</Description>
        <ButtonPlace>
          <Button isFluid testID="rating-good" onPress={rate}>
            {t('rate.good')}
          </Button>
        </ButtonPlace>
        <ButtonPlace>
          <Button type="outline" level="secondary" isFluid testID="rating-later" onPress={screen.close}>
            {t('common_next_time')}
          </Button>
        </ButtonPlace>
      </Card>
    </Backdrop>
  );
}
