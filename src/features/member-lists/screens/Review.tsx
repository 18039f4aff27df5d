import { ROUTE_NAME_MAP, useRouteParams, useScreen } from '@/navigation';
import { showAlert } from '@/platform/showAlert';
import { SitePage } from '@/ui/widgets/SitePage';
import { promptRating } from '../blocks/promptRating';
import { readPageMessage } from '../readPageMessage';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Review: { title?: string; source?: string };
  }
}

// Makes the page look like a part of the app, and lets what it posts to its own window reach the app.
const SCRIPT = `try {
  document.body.style.fontFamily = 'sans-serif';
  document.querySelector('header')?.remove();
  const main = document.querySelector('main');
  if (main) main.style.paddingTop = 0;
  window.postMessage = (data) => window.ReactNativeWebView.postMessage(data);
} catch {}`;

/** The agency's review form, which tells the app when the member is done. */
export function Review() {
  const { source = '' } = useRouteParams(ROUTE_NAME_MAP.REVIEW);
  const screen = useScreen();

  async function handleMessage(text: string) {
    const message = readPageMessage(text);
    if (!(await screen.whenInFront())) return;
    if (message?.type === 'alert') {
      showAlert(typeof message.message === 'string' ? message.message : '');
      screen.close();
    } else if (message?.type === 'done') {
      // The form closes first, so that the prompt is left over the screen below it.
      screen.close();
      if (message.prompt === true) promptRating();
    }
  }

  return <SitePage testID="review-form" source={source} script={SCRIPT} onMessage={handleMessage} />;
}
