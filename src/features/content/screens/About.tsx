import { useState } from 'react';

import { markOrdersStale } from '@/data/markOrdersStale';
import { REVIEW_TYPES } from '@/data/rules/reviewCodes';
import { closeStack, navigate, ROUTE_NAME_MAP, useRouteParams, useWayHome, useWhenInFront } from '@/navigation';
import { SitePage } from '@/ui/widgets/SitePage';
import { getPageCleanUp } from '../pageCleanUp';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Static: { source?: string; title?: string };
    ReviewForm: { source?: string; title?: string };
  }
}

/** A page of the agency's web site. The review form leads back into the app when the member has sent or left it. */
export function About() {
  const { source = '' } = useRouteParams(ROUTE_NAME_MAP.STATIC);
  const goHome = useWayHome();
  // What the page is for is decided by the address it was opened with, wherever its links lead.
  const [script] = useState(() => getPageCleanUp(source));
  const [isReview] = useState(() => source.includes('/review'));
  const [outcome, setOutcome] = useState<'sent' | 'left'>();

  function followReview(address: string, stop: () => void) {
    // A failed load may show a page of the web view's own.
    if (!/^https?:/.test(address)) return;
    const isDone = address.includes('/reviews/reviewed');
    if (!isDone && address.includes('/review')) return;
    stop();
    // A phone's web view reports one address several times.
    setOutcome((first) => first ?? (isDone ? 'sent' : 'left'));
  }

  useWhenInFront(outcome, () => {
    // The list that asked for the review closes with the form; one below an open booking stays.
    if (outcome === 'sent') closeStack(ROUTE_NAME_MAP.REVIEW_STACK);
    goHome();
    if (outcome === 'left') return;
    // Above an open booking the order that asked for it stays open.
    markOrdersStale();
    navigate(ROUTE_NAME_MAP.REVIEW_STACK, {
      screen: ROUTE_NAME_MAP.REVIEW_LIST,
      params: { initialStatus: REVIEW_TYPES.REVIEWED },
    });
  });

  return (
    <SitePage testID="web-page" source={source} script={script} onAddressChange={isReview ? followReview : undefined} />
  );
}
