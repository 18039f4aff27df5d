import type { ReactNode, RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { LimitedTimeCoupon } from '@/features/product/blocks/LimitedTimeCoupon';
import * as Check from '@/ui/form/checkPage.styles';
import { FormErrorProvider, type RegisterFieldRef } from '@/ui/form/FormErrorContext';
import { FormScrollView } from '@/ui/form/FormScrollView';
import type { useFormErrorScroll } from '@/ui/form/useFormErrorScroll';
import { type FlashMessageHandle, FlashMessageLayer } from '@/ui/widgets/FlashMessageLayer';
import { Buttons, pageStyle } from './StepPage.styles';
import { StepSummary, type StepSummaryProps } from './StepSummary';

type StepPageProps = StepSummaryProps & {
  testID: string;
  scrollView: RefObject<ScrollViewInstance | null>;
  /** The layer on which the sections show their notices. */
  flashMessageRef: RefObject<FlashMessageHandle | null>;
  registerFieldRef: RegisterFieldRef;
  scrollToFirstError: ReturnType<typeof useFormErrorScroll>['scrollToFirstError'];
  children: ReactNode;
  buttons: ReactNode;
};

/** From the screen's lower edge to its notices. */
const NOTICE_DISTANCE = 16;

/** The frame of both steps: what is booked, the step's sections, and the ways on and back. */
export function StepPage({
  testID,
  scrollView,
  flashMessageRef,
  registerFieldRef,
  scrollToFirstError,
  children,
  buttons,
  ...summary
}: StepPageProps) {
  const { t } = useLocale();
  const insets = useSafeAreaInsets();
  return (
    <Check.Container>
      <FormScrollView
        ref={scrollView}
        testID={testID}
        style={pageStyle}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: insets.bottom }}
      >
        <LimitedTimeCoupon showFlashMessage={(message) => flashMessageRef.current?.showMessage(message)} />
        <StepSummary {...summary} />
        <FormErrorProvider
          registerFieldRef={registerFieldRef}
          showErrors={(errors) => scrollToFirstError(errors, scrollView)}
        >
          {children}
        </FormErrorProvider>
        <Check.NoticeUnPayWordingWrap>
          <Check.NoticeUnPayWording>{t('check.block.wording.emergency')}</Check.NoticeUnPayWording>
        </Check.NoticeUnPayWordingWrap>
        <Buttons>{buttons}</Buttons>
      </FormScrollView>
      <FlashMessageLayer ref={flashMessageRef} bottom={insets.bottom + NOTICE_DISTANCE} />
    </Check.Container>
  );
}
