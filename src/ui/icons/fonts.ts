import type { FontSource } from 'expo-font';

/** The icon fonts under their family names, to be loaded before the first screen. */
export const iconFonts: Record<'OvWebIconsLine' | 'OvWebIconsSolid' | 'OvIconsFacility', FontSource> = {
  OvWebIconsLine: require('../../../assets/fonts/OvWebIconsLine.ttf'),
  OvWebIconsSolid: require('../../../assets/fonts/OvWebIconsSolid.ttf'),
  OvIconsFacility: require('../../../assets/fonts/OvIconsFacility.ttf'),
};
