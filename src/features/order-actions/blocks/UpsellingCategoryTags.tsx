import { useLocale } from '@/core/locale';
import { getCategoryTypeText } from '@/features/orders/blocks/addOnCategories';
import { Button } from '@/ui/widgets/Button';
import { Tags } from './upselling.styles';
import type { UpsellingCategory } from './upsellingOffers';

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
