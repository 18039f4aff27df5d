import type { CruiseActionBlock } from '@/data/http';
import { SectionTitle } from '@/features/content/blocks/texts.styles';
import { Button } from '@/ui/widgets/Button';
import {
  ButtonContainer,
  CheckIcon,
  ContentContainer,
  FeatureItem,
  FeatureList,
  FeatureText,
  Wrapper,
} from './ActionCard.styles';
import { ActionPicture } from './ActionPicture';

type ActionCardProps = { block: CruiseActionBlock; testID: string; onPress: (url: string) => void };

/** An invitation with its points, one for each line of the description. */
export function ActionCard({ block, testID, onPress }: ActionCardProps) {
  const { title, description, imageUrl, btn, url } = block;
  const points = (description ?? '').split('\n').filter((line) => line.trim() !== '');
  return (
    <Wrapper>
      <ActionPicture imageUrl={imageUrl} />
      <ContentContainer>
        <SectionTitle>{title}</SectionTitle>
        <FeatureList>
          {points.map((point, index) => (
            <FeatureItem key={index}>
              <CheckIcon />
              <FeatureText>{point}</FeatureText>
            </FeatureItem>
          ))}
        </FeatureList>
        <ButtonContainer>
          <Button testID={testID} onPress={() => url && onPress(url)}>
            {btn}
          </Button>
        </ButtonContainer>
      </ContentContainer>
    </Wrapper>
  );
}
