import type { Locale } from '../basics.ts';
import { type Call, escapeHtml, page, type Routes } from '../http.ts';
import { findLocale, names } from '../locales.ts';
import { say, type TextKey } from '../texts.ts';

const SAMPLE = names(
  'This is a sample page. The real site shows its content here.',
  '這是範例頁面，正式網站會在這裡顯示內容。',
  'これはサンプルページです。実際のサイトでは、ここに内容が表示されます。',
  '샘플 페이지입니다. 실제 사이트에서는 이곳에 내용이 표시됩니다.',
);

/** What a page is. One of another host begins with that host's name. */
const TITLES: [RegExp, TextKey][] = [
  [/^hc|help|faq|pickup/, 'menu.options.qa'],
  [/train-request/, 'success.train.info_29_rule_form'],
  [/contact/, 'menu.options.contact_us'],
  [/terms/, 'menu.options.term_condition'],
  [/privacy/, 'menu.options.privacy'],
  [/reviews\/reviewed/, 'common.user_research.view_received.notice'],
  [/^survey/, 'menu.options.feedback'],
  [/cancel|refund/, 'member.block.inblock_order_apply_refund'],
  [/^li(nks|ne)\./, 'common.contact_cs_line'],
];

/** The frame of every page of the agency's web site. */
export function sitePage(title: string, content: string, locale: Locale) {
  return page(`<!doctype html>
<html lang="${locale}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>
  body { margin: 0 auto; max-width: 640px; padding: 24px 16px; font: 16px/1.6 system-ui, sans-serif; color: #262626 }
  h1 { font-size: 24px; color: #055885 }
  label { display: inline-block }
  .plain { color: inherit; text-decoration: none }
  button, input, textarea, select { font: inherit; padding: 8px 16px; margin: 4px 0 }
  button { border: 0; border-radius: 4px; background: #1e9fd2; color: #fff }
</style>
<h1>${escapeHtml(title)}</h1>
${content}
</html>`);
}

/** In the language that the address names, else in the browser's. */
function textPage({ params, headers }: Call) {
  const path = params['*'] ?? '';
  const locale = findLocale(path) ?? findLocale(headers['accept-language']) ?? 'en-us';
  const key = TITLES.find(([pattern]) => pattern.test(path))?.[1];
  // One of these words stands inside a sentence in the app, and begins small there.
  const title = key ? say(key, locale).replace(/^./, (first) => first.toUpperCase()) : 'Orvane';
  const text = `<p>${SAMPLE[locale]}</p>`;
  // The app takes the frame of these out before it shows them.
  const isFramed = /(^|\/)faq/.test(path);
  const framed = `<div id="my-header">ORVANE</div><p class="big-title">${title}</p>${text}<div id="footer">© Orvane</div>`;
  return sitePage(title, isFramed ? framed : text, locale);
}

/**
 * The older pages come with a frame and a menu of their own, which the app takes out before it shows them. It also makes
 * their links dead, so these look like text.
 */
function eventPage(locale: Locale, text: string) {
  return () =>
    sitePage(
      say('menu.options.about_us', locale),
      `<div id="header">ORVANE</div>
<div class="smart-banner">Get the app</div>
<div class="sharelink_menu"><a href="/site/share">Share</a></div>
<div id="content" style="padding:40px 0">
  <p><a href="/site/hc/${locale}" onclick="return true" class="plain">${text}</a></p>
</div>
<div id="lottery-event">Win a night</div>
<div id="footer">© Orvane</div>
<script>
window.jQuery = window.$ = (selector) => ({
  attr(name, value) {
    for (const element of document.querySelectorAll(selector)) element.setAttribute(name, value);
    return this;
  },
});
</script>`,
      locale,
    );
}

function explorePage() {
  return page(`<!doctype html>
<html lang="zh-tw">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>關於 Orvane</title>
<header style="position:fixed;top:0;height:56px">ORVANE</header>
<main style="margin-top:80px;padding:16px">
  <h1>關於 Orvane</h1>
  <p>我們協助旅人找到喜歡的住宿與體驗。</p>
  <p><a href="/site/zh-tw/contact-us/">聯絡我們</a> <a href="/site/hc/zh-tw">說明中心</a></p>
</main>
<footer>© Orvane</footer>
</html>`);
}

export const siteRoutes: Routes = {
  'GET /site': textPage,
  'GET /site/*': textPage,
  'GET /site/event/en-about-us.html': eventPage(
    'en-us',
    'We help people find a place to stay, and something to do there.',
  ),
  'GET /site/event/kr-about-us.html': eventPage('ko-kr', '마음에 드는 숙소와 그곳에서 즐길 거리를 찾아 드립니다.'),
  'GET /site/explore/mkt_about_us': explorePage,
};
