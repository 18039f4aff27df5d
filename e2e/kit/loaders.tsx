/*
 * Shows the waiting and empty states of the app: dots, list footer, veil, empty page, bottom
 * button and skeleton. Each stands in its own sample with fixed props, and nothing here ends the
 * loading, so the states stay up for as long as the page is open.
 */
import { View } from 'react-native';

import { detailPageSkeletonAnimation } from '@/ui/widgets/animations';
import { BottomFixedButton } from '@/ui/widgets/BottomFixedButton';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { ListFooter } from '@/ui/widgets/ListFooter';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { Page, Sample } from './parts';

/**
 * Satisfies the press handlers of the empty page and the bottom button without leaving the page.
 */
const noop = () => {};

/**
 * A scrolling page sets no height for its content, so the veil, the bottom button and the skeleton
 * get boxes of 160, 90 and 844 to take their size or place from. The skeleton's box also clips
 * what runs past it, which keeps it off the samples around it. `neutral01` has a dark backing of
 * its own so that the dots stand out.
 */
export function Loaders() {
  return (
    <Page>
      <Sample name="dots">
        {(['primary06', 'error06', 'neutral08'] as const).map((type) => (
          <DotLoading key={type} type={type} containerStyle={{ paddingVertical: 8 }} />
        ))}
        <View style={{ backgroundColor: '#055885' }}>
          <DotLoading type="neutral01" containerStyle={{ paddingVertical: 8 }} />
        </View>
      </Sample>
      <Sample name="list footer">
        <View style={{ backgroundColor: '#f5f5f5' }}>
          <ListFooter isLoading />
        </View>
      </Sample>
      <Sample name="veil">
        <View style={{ height: 160, backgroundColor: '#6ccfeb' }}>
          <NativeLoading />
        </View>
      </Sample>
      <Sample name="empty page">
        <NoResultPage
          image={require('../../assets/images/default.png')}
          title="Nothing here yet"
          subtitle="Saved stays show up on this page, so that you find them again."
          back
          onPress={noop}
        />
      </Sample>
      <Sample name="bottom button">
        <View style={{ height: 90 }}>
          <BottomFixedButton text="Apply" count={3} subText="to all dates" onPress={noop} />
        </View>
      </Sample>
      <Sample name="skeleton">
        <View style={{ height: 844, overflow: 'hidden' }}>
          <SkeletonLoading source={detailPageSkeletonAnimation} />
        </View>
      </Sample>
    </Page>
  );
}
