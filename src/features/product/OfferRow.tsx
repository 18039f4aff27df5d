import { useState } from 'react';

import { CampaignPicture, LookLabel, LookWrap, OfferTitle, Row } from './OfferRow.styles';

type OfferRowProps = {
  testID: string;
  title?: string;
  button: string;
  onPress: () => void;
  /** The fuller tint, with a title of two lines. */
  isStrong?: boolean;
};

/** An offer to look at. The whole row is pressed, and its button shows it. */
export function OfferRow({ testID, title, button, onPress, isStrong = false }: OfferRowProps) {
  const [isHeld, setIsHeld] = useState(false);
  return (
    <Row
      testID={testID}
      accessibilityRole="button"
      onPress={onPress}
      onPressIn={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
      $isStrong={isStrong}
    >
      <CampaignPicture source={require('../../../assets/images/campaign-tag.png')} />
      <OfferTitle numberOfLines={isStrong ? 2 : 1}>{title}</OfferTitle>
      <LookWrap $isHeld={isHeld}>
        <LookLabel $isHeld={isHeld}>{button}</LookLabel>
      </LookWrap>
    </Row>
  );
}
