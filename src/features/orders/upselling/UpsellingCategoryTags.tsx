import { useLocale } from '@/core/locale';
import { Button } from '@/ui/widgets/Button';
import type { UpsellingCategory } from '../blocks/upsellingOffers';
import { getCategoryTypeText } from './addOnCategories';
import { Tags } from './upselling.styles';

type UpsellingCategoryTagsProps = {
  categorizedList: UpsellingCategory[];
  currentType: string;
  onTypeChange: (id: string) => void;
};

export function UpsellingCategoryTags({ categorizedList, currentType, onTypeChange }: UpsellingCategoryTagsProps) {
  const { t } = useLocale();
  if (categorizedList.length <= 1) return null;
  return (
    <Tags>
      {categorizedList.map(({ id }) => {
        const isCurrent = id === currentType;
        return (
          <Button
            key={id}
            testID={`upselling-tag-${id}`}
            shape="pill"
            aria-selected={isCurrent}
            type={isCurrent ? 'solid' : 'outline'}
            level={isCurrent ? 'primary' : 'secondary'}
            onPress={() => onTypeChange(id)}
          >
            {t(getCategoryTypeText(id))}
          </Button>
        );
      })}
    </Tags>
  );
}
