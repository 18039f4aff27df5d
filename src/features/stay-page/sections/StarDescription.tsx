import { useLocale } from '@/core/locale';
import {
  Block,
  BlockTitle,
  SectionContent,
  SectionList,
  SectionSpace,
  StarIconShow,
  StarWrapper,
} from '@/ui/widgets/detailPage';

/** Where a stay's official stars come from. */
export function StarDescription({ star }: { star: number }) {
  const { t } = useLocale();
  return (
    <Block testID="star-description">
      <BlockTitle>{t('view.block.title.hotel_star_rating_description')}</BlockTitle>
      <StarWrapper accessible role="img" aria-label={String(Math.floor(star))}>
        {StarIconShow(Math.floor(star))}
      </StarWrapper>
      <SectionContent>{t('view.block.inblock_wording.hotel_star_rating_description')}</SectionContent>
      <SectionList>• {t('view.block.inblock_wording.hotel_star_rating_description_detail_1')}</SectionList>
      <SectionList>• {t('view.block.inblock_wording.hotel_star_rating_description_detail_2')}</SectionList>
      <SectionSpace />
    </Block>
  );
}
