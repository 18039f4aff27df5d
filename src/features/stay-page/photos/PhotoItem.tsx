import { CATEGORY_TYPE, type CategoryType, DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { Cell, EmptyCell, Layers, Waiting } from './PhotoItem.styles';

export type PhotoItemProps = {
  uri?: string;
  onPress?: () => void;
  /** Only keeps the place free. */
  isEmpty?: boolean;
  type?: CategoryType;
  testID?: string;
};

/** One photo of a grid, which stands on a picture of its kind until it has loaded. */
export function PhotoItem({ uri = '', onPress, isEmpty = false, type = CATEGORY_TYPE.BNB, testID }: PhotoItemProps) {
  if (isEmpty) return <EmptyCell testID={testID} />;
  return (
    <Cell testID={testID} accessibilityRole="imagebutton" onPress={() => onPress?.()}>
      <Layers>
        <Waiting source={DEFAULT_IMAGE[type]} contentFit="cover" />
        <PlaceHolderFastImage
          source={{ uri }}
          defaultSource={DEFAULT_IMAGE[type]}
          containerStyle={{ flex: 1 }}
          style={{ width: '100%', height: '100%' }}
        />
      </Layers>
    </Cell>
  );
}
