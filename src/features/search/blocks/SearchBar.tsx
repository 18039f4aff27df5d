/*
 * Renders the current search as a title with a subtitle, in one of two forms chosen by type: a
 * card within a page or a compact bar for a header. SearchBar only makes this choice and passes
 * its props on. Both forms drop the subtitle when the title is empty, but only the page form puts
 * a default text in its place.
 */
import { isAndroid } from '@/core/config';
import { type MessageKey, useLocale } from '@/core/locale';
import {
  AndroidSearchBarWrapper,
  IndexSearchBarWrapper,
  SearchBarCol,
  SearchBarContainer,
  SearchBarRow,
  SearchBarSubTitle,
  SearchBarTitle,
  SearchBarWrapper,
  SearchIcon,
} from './SearchBar.styles';
import { SEARCH_BAR_TYPE, type SearchBarType } from './searchBarType';
import { withoutLeadingComma } from './searchTexts';

type SearchBarProps = {
  onPress: () => void;
  type: SearchBarType;
  title: string;
  /** Shown only below a title. */
  subTitle: string;
  isShowSearchIcon?: boolean;
  /** Stands in for an empty title, but not in headers. */
  defaultTitle?: MessageKey;
};

/**
 * Types listed here get the page form; a new type that is not added falls through to the header
 * form.
 */
const PAGE_BARS = new Set<SearchBarType>([
  SEARCH_BAR_TYPE.INDEX,
  SEARCH_BAR_TYPE.INDEX_GROUP,
  SEARCH_BAR_TYPE.INDEX_CRUISE,
  SEARCH_BAR_TYPE.PACKAGE,
]);

/** The current search in two lines: in a page or in a list's header. */
export function SearchBar(props: SearchBarProps) {
  if (PAGE_BARS.has(props.type)) return <PageSearchBar {...props} />;
  // Only the object's own keys pass, so an unknown type renders nothing.
  return Object.hasOwn(SEARCH_BAR_TYPE, props.type) ? <HeaderSearchBar {...props} /> : null;
}

function PageSearchBar({
  onPress,
  type,
  title,
  subTitle,
  isShowSearchIcon = true,
  defaultTitle = 'searchbar.defult',
}: SearchBarProps) {
  const { t } = useLocale();
  // The shadow belongs to INDEX alone; the other page types keep just the border.
  return (
    <SearchBarContainer $hasShadow={type === SEARCH_BAR_TYPE.INDEX}>
      <IndexSearchBarWrapper testID="destination-select-btn" accessibilityRole="button" onPress={onPress}>
        <SearchBarRow>
          <SearchBarCol>
            <SearchBarTitle>{title || t(defaultTitle)}</SearchBarTitle>
            {title !== '' && <SearchBarSubTitle $type={type}>{subTitle}</SearchBarSubTitle>}
          </SearchBarCol>
          {!!isShowSearchIcon && <SearchIcon />}
        </SearchBarRow>
      </IndexSearchBarWrapper>
    </SearchBarContainer>
  );
}

function HeaderSearchBar({ onPress, type, title, subTitle }: SearchBarProps) {
  // Shared by both platform wrappers so that they cannot drift apart; as const keeps the role a
  // literal type instead of a plain string.
  const touchArea = { testID: 'header-search-bar', role: 'button', onPress } as const;
  // The subtitle depends on the title as passed in, not on the text left after the comma is
  // removed.
  const lines = (
    <SearchBarCol>
      <SearchBarTitle>{withoutLeadingComma(title)}</SearchBarTitle>
      {title !== '' && <SearchBarSubTitle $type={type}>{subTitle}</SearchBarSubTitle>}
    </SearchBarCol>
  );
  // Android gets a filled bar that darkens when pressed, other platforms an outlined one that
  // fades.
  return isAndroid ? (
    <AndroidSearchBarWrapper {...touchArea}>{lines}</AndroidSearchBarWrapper>
  ) : (
    <SearchBarWrapper {...touchArea}>{lines}</SearchBarWrapper>
  );
}
