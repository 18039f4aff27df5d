import { useEffect, useEffectEvent } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';

import { Page, SubTitle, Text, Title } from '@/features/stay-list/blocks/EmptyResult.styles';
import { Button } from '@/ui/widgets/Button';

type EmptyResultProps = {
  image: ImageSourcePropType;
  title: string;
  description: string;
  changeDateTitle: string;
  changeDateButtonText: string;
  onChangeDatePress: () => void;
  /** A second way out, drawn only when both of these are there. */
  filterSearchButtonText?: string;
  onFilterSearchPress?: () => void;
  /** Runs when the page leaves the screen. */
  dispatchFunc?: () => void;
};

const imageStyle = { width: 200, height: 200 };

/** Stands in place of the tours or cruises that a search does not find. */
export function EmptyResult({
  image,
  title,
  description,
  changeDateTitle,
  changeDateButtonText,
  onChangeDatePress,
  filterSearchButtonText,
  onFilterSearchPress,
  dispatchFunc,
}: EmptyResultProps) {
  const leave = useEffectEvent(() => dispatchFunc?.());
  useEffect(() => () => leave(), []);

  return (
    <Page testID="empty-result">
      <Image source={image} style={imageStyle} resizeMode="contain" />
      <Title>{title}</Title>
      <Text>{description}</Text>
      {!!onFilterSearchPress && !!filterSearchButtonText && (
        <Button type="outline" size="small" shape="pill" testID="filter-search" onPress={onFilterSearchPress}>
          {filterSearchButtonText}
        </Button>
      )}
      <SubTitle>{changeDateTitle}</SubTitle>
      <Button type="outline" size="small" shape="pill" testID="change-dates" onPress={onChangeDatePress}>
        {changeDateButtonText}
      </Button>
    </Page>
  );
}
