import { type Call, escapeHtml, page, type Routes } from '../http.ts';
import { readLocale } from '../locales.ts';

const TITLES: [RegExp, Record<string, string>][] = [
  [/contact/, { 'zh-tw': '聯絡我們', 'en-us': 'Contact us', 'ja-jp': 'お問い合わせ', 'ko-kr': '문의하기' }],
  [/terms/, { 'zh-tw': '服務條款', 'en-us': 'Terms of use', 'ja-jp': '利用規約', 'ko-kr': '이용 약관' }],
  [
    /privacy/,
    { 'zh-tw': '隱私權政策', 'en-us': 'Privacy policy', 'ja-jp': 'プライバシーポリシー', 'ko-kr': '개인정보 처리방침' },
  ],
  [
    /reviews\/reviewed/,
    { 'zh-tw': '感謝您的評價', 'en-us': 'Thank you', 'ja-jp': 'ありがとうございます', 'ko-kr': '감사합니다' },
  ],
  [/articles/, { 'zh-tw': '說明文章', 'en-us': 'Help article', 'ja-jp': 'ヘルプ記事', 'ko-kr': '도움말' }],
  [/hc|help/, { 'zh-tw': '說明中心', 'en-us': 'Help centre', 'ja-jp': 'ヘルプセンター', 'ko-kr': '고객센터' }],
];

/** The frame of every page of the agency's web site. */
export function sitePage(title: string, content: string, locale = 'zh-tw') {
  return page(`<!doctype html>
<html lang="${locale}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>
  body { margin: 0 auto; max-width: 640px; padding: 24px 16px; font: 16px/1.6 system-ui, sans-serif; color: #262626 }
  h1 { font-size: 24px; color: #055885 }
  button, input, textarea, select { font: inherit; padding: 8px 16px; margin: 4px 0 }
  button { border: 0; border-radius: 4px; background: #1e9fd2; color: #fff }
</style>
<h1>${escapeHtml(title)}</h1>
${content}
</html>`);
}

function textPage({ params }: Call) {
  const path = params['*'] ?? '';
  // The help centre calls English "en-001".
  const named = path.split('/').find((part) => /^(zh-tw|en-us|en-001|ja-jp|ko-kr)$/.test(part));
  const locale = named === 'en-001' ? 'en-us' : readLocale(named);
  const title = TITLES.find(([pattern]) => pattern.test(path))?.[1][locale] ?? path.replaceAll(/[/_-]+/g, ' ').trim();
  return sitePage(title || 'Orvane', `<p>${escapeHtml(`/${path}`)}</p>`, locale);
}

/** The older pages come with a frame and a menu of their own, which the app takes out before it shows them. */
function eventPage(locale: string, title: string) {
  return () =>
    sitePage(
      title,
      `<div id="header">ORVANE</div>
<div class="smart-banner">Get the app</div>
<div class="sharelink_menu"><a href="/site/share">Share</a></div>
<div id="content" style="padding:40px 0">
  <p>${title}: we help people find a place to stay, and something to do there.</p>
  <p><a href="/site/${locale}/contact-us/">Contact</a> <a href="/site/hc/${locale}" onclick="return true">Help</a></p>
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

function questionsPage({ params }: Call) {
  const title = '常見問題';
  return sitePage(
    title,
    `<div id="my-header">ORVANE</div><p class="big-title">${title}</p>
<p>${escapeHtml(params['*'] ?? '')}</p><div id="footer">© Orvane</div>`,
  );
}

export const siteRoutes: Routes = {
  'GET /site': textPage,
  'GET /site/*': (call) => (/(^|\/)faq/.test(call.params['*'] ?? '') ? questionsPage(call) : textPage(call)),
  'GET /site/event/en-about-us.html': eventPage('en-us', 'About us'),
  'GET /site/event/kr-about-us.html': eventPage('ko-kr', '회사 소개'),
  'GET /site/explore/mkt_about_us': explorePage,
};
