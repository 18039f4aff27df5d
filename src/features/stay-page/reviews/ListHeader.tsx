import { use } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import type { BnbComments } from '@/data/http';
import { displayReviewCM } from '@/data/rules/reviewCodes';
import { generateRatingLevel } from '@/features/product/blocks/page/generateRatingLevel';
import { BlockSpace } from '@/ui/widgets/detailPage';
import { CircularProgress } from './CircularProgress';
import {
  AllReviews,
  Aspect,
  AspectText,
  AspectTexts,
  Bar,
  BrandLogo,
  EmptyArea,
  FilledBar,
  Level,
  Provider,
  ProviderText,
  SiteLogo,
  SiteLogos,
  Summary,
  Title,
} from './ListHeader.styles';
import { NoReviews } from './NoReviews';
import { TranslationButton, type TranslationButtonProps } from './TranslationButton';

const BEST = 5;
const HEADER_AND_FOOTER_HEIGHT = 106;

const ASPECTS = [
  { name: 'accuracy', label: 'view.review.wording.room_info' },
  { name: 'service', label: 'view.review.wording.service' },
  { name: 'cleanliness', label: 'view.review.wording.cleanliness' },
  { name: 'location', label: 'view.review.wording.location' },
  { name: 'value', label: 'view.review.wording.value_for_money' },
] as const;

export type ListHeaderProps = Pick<TranslationButtonProps, 'showOriginal' | 'setShowOriginal'> & {
  bnbComments: BnbComments | undefined;
  isPartner?: boolean;
};

/** What stands above a stay's reviews: who supplied them and how they rate the stay. */
export function ListHeader({ bnbComments, showOriginal, setShowOriginal, isPartner = false }: ListHeaderProps) {
  const { t } = useLocale();
  const { height: windowHeight } = useWindowDimensions();
  const statusBarHeight = use(SafeAreaInsetsContext)?.top ?? 0;

  if (!bnbComments?.reviews.length) {
    return (
      <EmptyArea $height={windowHeight - HEADER_AND_FOOTER_HEIGHT - statusBarHeight} testID="no-reviews">
        <NoReviews />
      </EmptyArea>
    );
  }

  const { rate, numberOfReviews, reviewCMs = [] } = bnbComments;
  const overall = rate?.overall || 0;
  return (
    <>
      <Summary>
        {isPartner ? <PartnerSites names={reviewCMs} /> : <OwnGuests />}
        <Title $gap={10}>{`${t('view.review.wording.overall_rating')} (${numberOfReviews})`}</Title>
        <CircularProgress text={String(overall)} progress={overall / BEST} />
        <Level testID="reviews-level">{t(generateRatingLevel(overall) ?? 'view.review.wording.good')}</Level>
        {!isPartner &&
          ASPECTS.map(({ name, label }) => {
            const value = rate?.[name];
            if (!value) return null;
            return (
              <Aspect key={name} testID={`aspect-${name}`}>
                <AspectTexts>
                  <AspectText>{t(label)}</AspectText>
                  <AspectText>{value.toFixed(1)}</AspectText>
                </AspectTexts>
                <Bar>
                  <FilledBar $share={Math.min(1, value / BEST)} />
                </Bar>
              </Aspect>
            );
          })}
      </Summary>
      <BlockSpace />
      <AllReviews>
        <Title $gap={isPartner ? 0 : 12}>{t('view.review.title.all_review')}</Title>
        {!isPartner && <TranslationButton showOriginal={showOriginal} setShowOriginal={setShowOriginal} />}
      </AllReviews>
    </>
  );
}

function PartnerSites({ names }: { names: readonly string[] }) {
  const { t } = useLocale();
  return (
    <Provider $hasRule>
      <ProviderText>{t('view_review_provided_by_partner')}</ProviderText>
      <SiteLogos>
        {names.map((name) => {
          const logo = displayReviewCM(name);
          return logo === undefined ? null : <SiteLogo key={name} source={logo} accessibilityLabel={name} />;
        })}
      </SiteLogos>
    </Provider>
  );
}

function OwnGuests() {
  const { t } = useLocale();
  const [before, after] = t('view.review.wording.review_provided_by_ov').split('ORVANE');
  return (
    <Provider $hasRule={false}>
      {!!before && <ProviderText>{before}</ProviderText>}
      <BrandLogo source={require('../../../../assets/images/logo-colored.png')} accessibilityLabel="Orvane" />
      {!!after && <ProviderText>{after}</ProviderText>}
    </Provider>
  );
}
