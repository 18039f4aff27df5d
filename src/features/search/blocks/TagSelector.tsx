import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { useOwnState } from '../filters/useOwnState';
import { MoreLabel, Tag, TagLabel, Tags } from './TagSelector.styles';

export type TagOption = {
  id: string;
  /** What stands in the selection. */
  code: string;
  label: string;
};

type TagSelectorProps = {
  /** Without a name, taps do nothing. */
  name?: string;
  /** The selected codes. */
  value?: readonly string[];
  options?: readonly TagOption[];
  onChange?: (name: string, id: string, codes: string[], isAdded: boolean) => void;
};

const SHOWN_AT_FIRST = 5;
const NONE: readonly string[] = [];

export function TagSelector({ name, value = NONE, options = [], onChange }: TagSelectorProps) {
  const { t } = useLocale();
  const [isExpanded, setIsExpanded] = useState(false);
  const [selection, setSelection] = useOwnState(value);

  function handleSelect({ id, code }: TagOption) {
    if (!name) return;
    const isAdded = !selection.includes(code);
    const codes = isAdded ? [...selection, code] : selection.filter((selected) => selected !== code);
    onChange?.(name, id, codes, isAdded);
    setSelection(codes);
  }

  return (
    <Tags>
      {(isExpanded ? options : options.slice(0, SHOWN_AT_FIRST)).map((option) => {
        const isSelected = selection.includes(option.code);
        return (
          <Tag
            key={option.id}
            testID={`tag-${option.code}`}
            role="checkbox"
            aria-checked={isSelected}
            onPress={() => handleSelect(option)}
            $isSelected={isSelected}
          >
            <TagLabel $isSelected={isSelected}>{option.label}</TagLabel>
          </Tag>
        );
      })}
      {options.length > SHOWN_AT_FIRST && (
        <Tag testID={`tag-more-${name}`} role="button" onPress={() => setIsExpanded(!isExpanded)} $isSelected={false}>
          <MoreLabel>{t(isExpanded ? 'action_collapse' : 'view.link.more_rateplan')}</MoreLabel>
        </Tag>
      )}
    </Tags>
  );
}
