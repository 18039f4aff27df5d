import { useEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';

import { useLocale } from '@/core/locale';
import { useIsFocused } from '@/navigation';
import { keepFocus } from '@/platform/keepFocus';
import { selectText } from '@/platform/selectText';
import { containsZhuyin } from '../containsZhuyin';
import {
  BackgroundWrap,
  ClearButtonIcon,
  SearchInputClearButton,
  SearchInputWrap,
  StyledIcon,
  StyledIconWrap,
  StyledTextInput,
} from './KeywordInput.styles';

const REFOCUS_MS = 100;

type KeywordInputProps = {
  /** What the box shows. */
  value?: string;
  /** What is searched for; it waits while a character is being spelled. */
  query: string;
  setQuery?: (text: string) => void;
  placeholder?: string;
  onInputSubmit?: (text: string) => void;
  onClearInput?: () => void;
  onInputChange?: (text: string) => void;
};

export function KeywordInput({
  value = '',
  query,
  setQuery,
  placeholder,
  onInputSubmit,
  onClearInput,
  onInputChange,
}: KeywordInputProps) {
  const { t } = useLocale();
  const field = useRef<TextInputInstance>(null);
  const isScreenFocused = useIsFocused();

  // Giving the focus up first is what brings the keyboard back on a screen that is returned to.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text that the guest finds, not what is typed since.
  useEffect(() => {
    if (!isScreenFocused) return undefined;
    const input = field.current;
    input?.blur();
    const timer = setTimeout(() => {
      input?.focus();
      // Who finds a place in the box mostly wants another one: what is typed takes its place.
      if (input && value) selectText(input, value);
    }, REFOCUS_MS);
    return () => {
      clearTimeout(timer);
      input?.blur();
    };
  }, [isScreenFocused]);

  function handleChange(text: string) {
    onInputChange?.(text);
    if (!containsZhuyin(text)) setQuery?.(text);
  }

  function handleClear() {
    onInputChange?.('');
    setQuery?.('');
    onClearInput?.();
  }

  return (
    <BackgroundWrap>
      <SearchInputWrap>
        <StyledIconWrap>
          <StyledIcon />
        </StyledIconWrap>
        <StyledTextInput
          ref={field}
          testID="keyword-input"
          value={value}
          placeholder={placeholder ?? t('searchbar.insert_location')}
          returnKeyType="search"
          enablesReturnKeyAutomatically
          keyboardAppearance="light"
          autoFocus
          spellCheck={false}
          autoCorrect={false}
          autoCapitalize="none"
          onChangeText={handleChange}
          onSubmitEditing={() => onInputSubmit?.(query)}
        />
        {query !== '' && (
          <SearchInputClearButton
            {...keepFocus}
            testID="keyword-clear-btn"
            role="button"
            aria-label={t('common_delete')}
            onPress={handleClear}
          >
            <ClearButtonIcon />
          </SearchInputClearButton>
        )}
      </SearchInputWrap>
    </BackgroundWrap>
  );
}
