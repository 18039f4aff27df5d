import { onlineManager } from '@tanstack/react-query';
import { Image, type ImageContentFit, type ImageStyle } from 'expo-image';
import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** A picture of the app, or one of the network. */
export type PictureSource = number | { uri?: string | null; priority?: 'high' | 'normal' };

const CONTENT_FIT: Record<string, ImageContentFit> = { contain: 'contain', stretch: 'fill', center: 'scale-down' };

export type PlaceHolderFastImageProps = {
  source: PictureSource | null | undefined;
  /** Stands in for a picture that can't be loaded. */
  defaultSource: PictureSource;
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  priority?: 'high' | 'normal';
  imgResizeMode?: 'contain' | 'stretch' | 'center' | 'cover';
  testID?: string;
};

export function PlaceHolderFastImage({
  source,
  defaultSource,
  style,
  containerStyle,
  priority = 'normal',
  imgResizeMode = 'cover',
  testID,
}: PlaceHolderFastImageProps) {
  // Callers make a new record for the same picture each time, so pictures are compared by what is in them.
  const picture = JSON.stringify(source);
  const [state, setState] = useState({ picture, hasFailed: false });
  if (state.picture !== picture) setState({ picture, hasFailed: false });

  // What was lost with the line comes back with it.
  useEffect(() => onlineManager.subscribe(() => setState((last) => ({ ...last, hasFailed: false }))), []);

  // On a phone a picture of the app is a number, which has no keys either.
  if (!source || (typeof source === 'object' && Object.keys(source).length === 0)) return null;

  // An empty address reports no error.
  const isMissing = typeof source === 'object' && !source.uri;
  const hasFailed = isMissing || (state.picture === picture && state.hasFailed);
  return (
    <View style={containerStyle} testID={testID}>
      {hasFailed ? (
        <Image
          source={toImageSource(defaultSource)}
          style={[{ width: '100%', alignSelf: 'center' }, style]}
          contentFit="cover"
        />
      ) : (
        <Image
          source={toImageSource(source)}
          recyclingKey={picture}
          // A browser would drag the picture away instead of swiping the carousel it is in.
          draggable={false}
          style={style}
          priority={typeof source === 'object' ? (source.priority ?? priority) : priority}
          contentFit={CONTENT_FIT[imgResizeMode] ?? 'cover'}
          onError={() => setState({ picture, hasFailed: true })}
        />
      )}
    </View>
  );
}

const toImageSource = (source: PictureSource) =>
  typeof source === 'number' ? source : { uri: source.uri ?? undefined };
