import { deviceInfo } from '@/platform/deviceInfo';

export const isAndroid = deviceInfo.os === 'android';
export const isIOS = deviceInfo.os === 'ios';
export const isTablet = deviceInfo.isTablet;

export const getOs = () => deviceInfo.os;
export const getVersion = () => deviceInfo.getVersion();
export const getBuildNumber = () => deviceInfo.getBuildNumber();

type Choose = {
  <Value, Other>(value: Value, otherValue: Other): Value | Other;
  <Value>(value: Value): Value | undefined;
};

const choose =
  (isChosen: boolean): Choose =>
  <Value, Other>(value: Value, otherValue?: Other) =>
    isChosen ? value : (otherValue as Other);

export const ifAndroid = choose(isAndroid);
export const ifIOS = choose(isIOS);
export const ifTablet = choose(isTablet);
