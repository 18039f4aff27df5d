import { useLocale } from '@/core/locale';
import { KeywordInput } from './KeywordInput';

type GroupKeywordInputProps = {
  inputValue: string;
  onInputChange?: (text: string) => void;
  onClearInput?: () => void;
};

/** The search box over the places of a tour or cruise. */
export function GroupKeywordInput({ inputValue, ...listeners }: GroupKeywordInputProps) {
  const { t } = useLocale();
  return (
    <KeywordInput value={inputValue} query={inputValue} placeholder={t('searchbar.destination_title')} {...listeners} />
  );
}
