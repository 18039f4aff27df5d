import { colors } from '@/ui/tokens';
import { Circle, Initial, Picture } from './Avatar.styles';
import { getColorFromString } from './getColorFromString';

export type AvatarProps = {
  avatarUri?: string | null;
  name?: string;
  size?: 'sm' | 'md' | 'lg';
  /** The empty picture, for nobody in particular. */
  isDefault?: boolean;
};

export function Avatar({ avatarUri, name = '', size = 'md', isDefault = false }: AvatarProps) {
  const width = size === 'lg' ? 48 : 40;
  if (isDefault) {
    return (
      <Circle $size={width} $color={colors.neutral[0]}>
        <Picture $size={width} source={require('../../../assets/images/empty-avatar.png')} />
      </Circle>
    );
  }
  return (
    <Circle $size={width} $color={getColorFromString(name)}>
      {avatarUri ? <Picture $size={width} source={{ uri: avatarUri }} /> : <Initial>{name.charAt(0)}</Initial>}
    </Circle>
  );
}
