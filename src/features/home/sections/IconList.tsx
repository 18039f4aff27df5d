import { useQuery } from '@tanstack/react-query';
import { Image } from 'expo-image';
import { View } from 'react-native';
import { fetchText, SvgXml } from 'react-native-svg';
import { SvgCss } from 'react-native-svg/css';

import { CDN_URL, envConfig } from '@/core/config';
import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { openEditorLink } from '@/features/product/blocks/openEditorLink';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { ErrorGuard } from './ErrorGuard';
import { Band, IconButton, IconContent, SubTitle, Title } from './IconList.styles';
import { useIndexIcons } from './useIndexIcons';

const PICTURE = { width: 40, height: 40, borderRadius: 8, overflow: 'hidden' } as const;

/** Shortcuts that the back end chooses. */
export function IconList() {
  const { locale } = useLocale();
  const icons = useIndexIcons().data?.data?.icons ?? [];

  if (locale !== LOCALE_ZH_TW) return null;
  return (
    <Band testID="home-icons">
      {icons
        .filter(({ isTestOnly }) => !(isTestOnly && envConfig.ENV === 'production'))
        .map(({ title, subTitle, iconFileName, event, url }) => (
          <IconButton
            key={title}
            testID={`home-icon-${event}`}
            accessibilityRole="button"
            onPress={() => {
              ZuRivivere.logEvent(event);
              openEditorLink(url);
            }}
          >
            <IconContent>
              <IconPicture fileName={iconFileName} />
              <Title>{title}</Title>
              <SubTitle>{subTitle}</SubTitle>
            </IconContent>
          </IconButton>
        ))}
    </Band>
  );
}

// Optimised icons often give only their width and height. Without a viewBox they would be cut off in place of scaled.
const SIZE_ONLY = /<svg(?![^>]*\sviewBox=)(?=[^>]*\swidth="([\d.]+)(?:px)?")(?=[^>]*\sheight="([\d.]+)(?:px)?")/;

/** Drawn as a document: as a picture, one with a see-through part would end the app on an iPhone before iOS 18. */
function IconPicture({ fileName }: { fileName: string }) {
  const { data, failureCount } = useQuery({
    queryKey: ['IndexIconPicture', fileName],
    queryFn: () => fetchText(`${CDN_URL}/static/images/index-icons/${fileName}`),
  });
  const xml = data?.replace(SIZE_ONLY, '$& viewBox="0 0 $1 $2"') ?? null;
  const standIn = <Image source={DEFAULT_IMAGE.DEFAULT} style={PICTURE} />;
  if (!xml && failureCount > 0) return standIn;
  // A style sheet takes a large parser, which few icons need.
  const Drawing = xml?.includes('<style') ? SvgCss : SvgXml;
  return (
    <View style={PICTURE}>
      <ErrorGuard fallback={standIn}>
        <Drawing xml={xml} width="100%" height="100%" fallback={standIn} />
      </ErrorGuard>
    </View>
  );
}
