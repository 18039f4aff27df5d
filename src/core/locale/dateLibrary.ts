import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import isSameOrAfter from 'dayjs/plugin/isSameOrAfter';
import isSameOrBefore from 'dayjs/plugin/isSameOrBefore';
import localeData from 'dayjs/plugin/localeData';
import utc from 'dayjs/plugin/utc';
import weekOfYear from 'dayjs/plugin/weekOfYear';
import 'dayjs/locale/ja';
import 'dayjs/locale/ko';
import 'dayjs/locale/zh-tw';

for (const plugin of [utc, customParseFormat, advancedFormat, weekOfYear, isSameOrAfter, isSameOrBefore, localeData]) {
  dayjs.extend(plugin);
}

/** The one configured date library; OvLocale keeps its language in step with the app's. */
export const dateLibrary = dayjs;
