import { CDN_URL, envConfig } from '@/core/config';
import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { openEditorLink } from '@/features/product/blocks/openEditorLink';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { Band, IconButton, IconContent, SubTitle, Title } from './IconList.styles';
import { useIndexIcons } from './useIndexIcons';

const PICTURE = { width: 40, height: 40, borderRadius: 8 };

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
              <PlaceHolderFastImage
                source={{ uri: `${CDN_URL}/static/images/index-icons/${iconFileName}` }}
                defaultSource={DEFAULT_IMAGE.DEFAULT}
                style={PICTURE}
              />
              <Title>{title}</Title>
              <SubTitle>{subTitle}</SubTitle>
            </IconContent>
          </IconButton>
        ))}
    </Band>
  );
}
