// Long presses open no menu, taps show no flash, and what the page posts to its own window reaches the app.
const EVERY_PAGE = `
  document.body.style.fontFamily = 'sans-serif';
  const style = document.createElement('style');
  style.textContent = '* { -webkit-touch-callout: none !important; -webkit-tap-highlight-color: transparent; }';
  document.body.append(style);
  window.postMessage = (data) => window.ReactNativeWebView && window.ReactNativeWebView.postMessage(String(data));`;

// A page that lacks one of its parts keeps all that follow: it is not the page that was meant.
const ABOUT_US = `
  document.querySelector('.sharelink_menu').remove();
  document.getElementById('header').remove();
  document.getElementById('footer').remove();
  document.getElementById('lottery-event')?.remove();
  document.querySelectorAll('.smart-banner').forEach((banner) => banner.remove());
  document.getElementById('content').style.paddingTop = 0;
  document.getElementById('content').style.paddingBottom = 0;
  jQuery('a').attr('style', 'pointer-events: none !important; cursor: text !important').attr('onclick', '');`;

const HELP = `
  document.getElementById('my-header').remove();
  document.getElementById('footer').remove();
  document.querySelector('.big-title').remove();`;

const SITE = `
  const header = document.querySelector('header');
  if (header?.nextElementSibling) header.nextElementSibling.style.marginTop = 0;
  header?.remove();
  document.querySelector('footer')?.remove();`;

const CLEAN_UPS = [
  ['about-us', ABOUT_US],
  ['faq', HELP],
  ['/explore/mkt_about_us', SITE],
] as const;

/** Makes a page of the agency's web site look like a part of the app. */
export function getPageCleanUp(source: string): string {
  const ownPart = CLEAN_UPS.find(([address]) => source.includes(address))?.[1] ?? '';
  return `try {${EVERY_PAGE}${ownPart}\n} catch {}`;
}
