import { useEffect, useState } from 'react';

import { CDN_URL } from '@/core/config';
import { useLocale } from '@/core/locale';
import { reportPagePath, ZuRivivere } from '@/core/tracking';
import type { Tag } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/propertySearch';
import { BnBSearchModal } from '@/features/search/blocks/BnBSearchModal';
import { FilterButton, RightButtonWrapper } from '@/features/search/blocks/FilterButton';
import { completeDates } from '@/features/search/blocks/freshDates';
import { openStay } from '@/features/search/blocks/openResults';
import { PICKERS } from '@/features/search/blocks/pickers';
import { SearchBar } from '@/features/search/blocks/SearchBar';
import { SEARCH_BAR_TYPE } from '@/features/search/blocks/searchBarType';
import { useSearchTexts } from '@/features/search/blocks/searchTexts';
import { navigate, ROUTE_NAME_MAP, useRouteParams, useScreen } from '@/navigation';
import { useStatusBarHeight } from '@/ui/useStatusBarHeight';
import { Header } from '@/ui/widgets/Header';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { getShortName } from '../property/getShortName';
import { PropertyList } from '../property/PropertyList';
import { getTagCode } from '../property/propertyPlace';
import { usePropertyPlace } from '../property/usePropertyPlace';
import {
  BackButton,
  BackgroundContainer,
  BackgroundMask,
  BackIcon,
  Container,
  pictureFrameStyle,
  pictureStyle,
  Title,
  TitleWrap,
  TopWrap,
  Wrap,
} from './PropertyPage.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    PropertyPage: {
      /** Lower case. */
      countryCode?: string;
      /** Tag codes joined by "_"; the page is about the first. */
      tagString?: string;
      cityIdentifier?: string;
      type?: string;
      identifier?: string;
      trackingObject?: TrackingObject;
      /** From a special page: its own title, which stands until the tag's name is known. */
      title?: string;
      /** From a picker that leads back here. */
      mainTitle?: string;
      dismissModal?: boolean;
    };
  }
}

const getBanner = (tagCode: string) => ({
  uri: `${CDN_URL}/static/images/property-page-banner/property_${encodeURIComponent(tagCode)}@1x.webp`,
});

/** The stays of a country or city that carry one tag. It has a search of its own beside the app's. */
export function PropertyPage() {
  const params = useRouteParams('PropertyPage');
  const screen = useScreen();
  const { countryCode = '', dismissModal = false } = params;
  const tagCode = getTagCode(params.tagString);
  const { t, locale } = useLocale();
  const { generateSearchText, getSearchBarSubTitle, getSearchBarTitleText } = useSearchTexts();
  const statusBarHeight = useStatusBarHeight();
  const dispatch = useAppDispatch();
  const { criteria, tempCriteria } = useAppSelector((state) => state.propertySearch);
  const isInPlace = usePropertyPlace(params);

  // Null once an answer has come that doesn't know the tag.
  const [tag, setTag] = useState<Tag | null>();
  const title = tag === undefined ? (params.title ?? params.mainTitle ?? '') : (tag?.name ?? '');
  const getTitleFromTag = (tags: Tag[]) => setTag(tags.find(({ code }) => code === tagCode) ?? null);

  // A picker that leads back here brings new parameters, and the sheet it was opened from is gone.
  const [sheetParams, setSheetParams] = useState<typeof params>();
  const isSheetOpen = sheetParams === params;
  const closeSheet = () => setSheetParams(undefined);

  useEffect(() => {
    reportPagePath(`/${locale}/property/${tagCode}/country/${countryCode}`);
  }, [locale, tagCode, countryCode]);

  function openPicker(group: keyof typeof PICKERS) {
    if (dismissModal) closeSheet();
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, {
      screen: PICKERS[group],
      params: { fromProperty: true, dismissModal: true, mainTitle: title, tagCode },
    });
    ZuRivivere.logEvent('Search_Change_Condition', { group });
  }

  function openFilters() {
    navigate(ROUTE_NAME_MAP.ADVANCED_SEARCH, { fromProperty: true });
    ZuRivivere.logEvent('Property_Click_Advance_Search');
  }

  function handleSearch() {
    const { listType, autoCompleteItem } = { ...criteria, ...tempCriteria };
    closeSheet();
    dispatch(setCriteriaByTemp({ ...tempCriteria, ...completeDates(criteria, tempCriteria, true) }));
    if (listType === 'bnb') openStay(autoCompleteItem, true);
  }

  return (
    <Container>
      <BackgroundContainer>
        <PlaceHolderFastImage
          source={getBanner(tagCode)}
          defaultSource={getBanner('default')}
          style={pictureStyle}
          containerStyle={pictureFrameStyle}
        />
        <BackgroundMask $statusBarHeight={statusBarHeight} />
        <TopWrap $statusBarHeight={statusBarHeight}>
          <BackButton
            testID="property-back-btn"
            accessibilityRole="button"
            aria-label={t('global.button.back')}
            onPress={screen.close}
          >
            <BackIcon />
          </BackButton>
          <TitleWrap>
            {title !== '' && (
              <Title testID="property-title">{`${getShortName(generateSearchText(criteria, tempCriteria))} | ${title}`}</Title>
            )}
          </TitleWrap>
        </TopWrap>
        <Header
          isFromProperty
          transparent
          showLeft={false}
          onLeftButtonPressed={screen.close}
          titleComponent={
            <SearchBar
              type={SEARCH_BAR_TYPE.PROPERTY}
              title={getSearchBarTitleText(criteria, tempCriteria, SEARCH_BAR_TYPE.PROPERTY) ?? ''}
              subTitle={getSearchBarSubTitle(criteria, tempCriteria)}
              onPress={() => setSheetParams(params)}
            />
          }
          rightButton={
            <RightButtonWrapper isFromProperty>
              <FilterButton fromProperty onPress={openFilters} />
            </RightButtonWrapper>
          }
        />
      </BackgroundContainer>
      <Wrap $statusBarHeight={statusBarHeight}>
        <PropertyList isInPlace={isInPlace} getTitleFromTag={getTitleFromTag} />
      </Wrap>
      <BnBSearchModal
        criteria={criteria}
        tempCriteria={tempCriteria}
        isVisible={isSheetOpen}
        hasStatusBarTop
        onBackdropPress={closeSheet}
        onPressPickerKeyword={() => openPicker('place')}
        onPressPickerDate={() => openPicker('date')}
        onPressPickerQuantity={() => openPicker('quantity')}
        onSearchButtonPress={handleSearch}
      />
    </Container>
  );
}
