/*
 * Renders a "more" button that leads to a report in steps: the press opens an action sheet, its
 * first option opens a confirming modal, and the modal's positive button sends the request. The
 * isAsking state joins sheet and modal. A notice appears once the request has succeeded.
 */
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { useActionSheet } from '@/platform/useActionSheet';
import { Button } from '@/ui/widgets/Button';
import { Notify } from '@/ui/widgets/Notify';
import { OVModal } from '@/ui/widgets/OVModal';

/** Lets a guest tell us of an improper review, after two questions. */
export function ReportReview() {
  const { t } = useLocale();
  const { showActionSheetWithOptions } = useActionSheet();
  const [isAsking, setIsAsking] = useState(false);
  const report = useMutation({
    mutationFn: () => api.member.reportReview(),
    onSuccess: () =>
      Notify.show({
        title: t('view.flash_notice_comment_report_title'),
        description: t('view.flash_notice_comment_report_description'),
      }),
  });

  function openSheet() {
    const options = [t('view.comment_report'), t('view.comment_report_cancel')];
    // The choice is an index into options, so the order of that array, cancelButtonIndex and the
    // test for 0 must change together. Choosing 1, the cancel entry, leaves everything as it was.
    showActionSheetWithOptions({ options, cancelButtonIndex: 1 }, (choice) => {
      if (choice === 0) setIsAsking(true);
    });
  }

  return (
    <>
      <Button
        type="flat"
        level="secondary"
        icon={{ type: 'solid', name: 'more' }}
        testID="review-more"
        aria-label={t('view.comment_report')}
        onPress={openSheet}
      />
      <OVModal
        isVisible={isAsking}
        title={t('view.comment_alert_report_title')}
        message={t('view.comment_alert_report_description')}
        positiveButton={{
          text: t('view.comment_report'),
          onPress: () => {
            // Closes the modal before the request starts, so it doesn't wait for the answer.
            setIsAsking(false);
            report.mutate();
          },
        }}
        negativeButton={{ text: t('view.comment_report_cancel'), onPress: () => setIsAsking(false) }}
      />
    </>
  );
}
