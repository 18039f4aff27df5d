/*
 * Fades and slides a panel at the bottom of the map, with a toggle above one card or a row of
 * cards. The caller owns isShown and isOpen, while the panel keeps its measured height and three
 * animated values. Each layout measures the height and reports it, and that height decides how far
 * the panel moves down when it closes. Hiding only starts a fade, and the end of that fade takes
 * the panel out of the tree.
 */
import { useEffect, useState } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useLocale } from '@/core/locale';
import { deviceInfo } from '@/platform/deviceInfo';
import { Icon } from '@/ui/icons/Icon';
import { useTabletLayout } from '@/ui/widgets/useTabletLayout';
import { MapBnbCard } from '../blocks/MapBnbCard';
import {
  BnbListWrapper,
  GroupCard,
  Panel,
  SingleCard,
  ToggleBnbListBlock,
  ToggleBnbListButton,
} from './MapPanel.styles';
import { MultiplePinHint } from './MultiplePinHint';
import { isGroup, type MapPin, type MapPinGroup, type MapStay } from './mapPins';

const HEIGHT_WHEN_CLOSED = 40;
const GAP = 8;
/**
 * Equals the bottom padding that BnbListWrapper has on devices with a notch, so the two must
 * change together.
 */
const HOME_INDICATOR = 34;
const SPRING = { stiffness: 92.64, damping: 25, mass: 1, velocity: 3 };

type CardInputs = {
  onStayPress: (stay: MapStay) => void;
  getFavoriteTrackingData: (stay: MapStay) => Record<string, unknown>;
};

type MapPanelProps = CardInputs & {
  selected?: MapPin;
  isShown: boolean;
  isOpen: boolean;
  onToggle: () => void;
  /**
   * Gets the height without the home indicator's share, after each layout.
   */
  onHeightChange: (height: number) => void;
};

/** The stay or stays of the pressed pin, at the bottom of the map. */
export function MapPanel({ selected, isShown, isOpen, onToggle, onHeightChange, ...cardInputs }: MapPanelProps) {
  const { t } = useLocale();
  const [height, setHeight] = useState(0);
  const offset = useSharedValue(0);
  const opacity = useSharedValue(0);
  const cardOpacity = useSharedValue(0);
  // The panel stays drawn until it has faded away.
  const [isDrawn, setIsDrawn] = useState(isShown);
  // Setting state while rendering makes React render again at once, so the panel is there before
  // the effects start its fade. The condition ends the loop.
  if (isShown && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    // Closed, a measured height of 240 moves the panel down by 200, which leaves 40 in sight, plus
    // the 34 below it on devices with a notch.
    offset.set(withSpring(isOpen ? 0 : height - HEIGHT_WHEN_CLOSED, SPRING));
    // The toggle takes only 24 of the 40 that stay in sight, so the top of a card would still show
    // if the cards didn't fade.
    cardOpacity.set(withSpring(isOpen ? 1 : 0, SPRING));
  }, [isOpen, height, offset, cardOpacity]);

  useEffect(() => {
    // A plain value ends a running spring. This effect runs after the one above, so a panel that
    // appears starts at its full height instead of sliding.
    if (isShown) offset.set(0);
    opacity.set(
      withSpring(isShown ? 1 : 0, SPRING, (isFinished) => {
        // The callback runs on the UI thread, so the state change has to be scheduled back. A fade
        // that is cut short because the panel is shown again reports isFinished as false, and the
        // panel stays drawn.
        if (isFinished && !isShown) scheduleOnRN(setIsDrawn, false);
      }),
    );
  }, [isShown, offset, opacity]);

  const panelStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
  const cardStyle = useAnimatedStyle(() => ({ opacity: cardOpacity.get() }));

  // All hooks stand above this return, since React needs them in the same order on each render.
  if (!isDrawn) return null;
  return (
    <Panel
      testID="map-panel"
      style={panelStyle}
      pointerEvents={isShown ? 'box-none' : 'none'}
      onLayout={({ nativeEvent }) => {
        const measured = nativeEvent.layout.height - (deviceInfo.hasNotch ? HOME_INDICATOR : 0);
        setHeight(measured);
        onHeightChange(measured);
      }}
    >
      <ToggleBnbListButton
        testID="map-panel-toggle"
        role="button"
        aria-label={t(isOpen ? 'action_collapse' : 'action_view_more')}
        aria-expanded={isOpen}
        onPress={onToggle}
      >
        {({ pressed }) => (
          <ToggleBnbListBlock $isPressed={pressed}>
            <Icon name={isOpen ? 'chevron-down' : 'chevron-up'} size={20} />
          </ToggleBnbListBlock>
        )}
      </ToggleBnbListButton>
      {!!selected && (
        <BnbListWrapper>
          <Animated.View style={cardStyle}>
            {isGroup(selected) ? (
              <GroupCards key={selected.id} group={selected} {...cardInputs} />
            ) : (
              <SingleStay stay={selected} {...cardInputs} />
            )}
          </Animated.View>
        </BnbListWrapper>
      )}
    </Panel>
  );
}

/**
 * Tablets give two thirds of the window to a card: a width of 900 with a margin of 16 gives 584,
 * where a phone of 390 gives 374.
 */
function useCardWidth(margin: number) {
  const { width } = useWindowDimensions();
  const isTablet = useTabletLayout();
  return (isTablet ? (width * 2) / 3 : width) - margin;
}

function SingleStay({ stay, onStayPress, getFavoriteTrackingData }: CardInputs & { stay: MapStay }) {
  const width = useCardWidth(2 * GAP);
  return (
    <SingleCard>
      <MapBnbCard
        bnb={stay}
        width={width}
        onBnbItemPress={onStayPress}
        getFavoriteTrackingData={getFavoriteTrackingData}
      />
    </SingleCard>
  );
}

/**
 * The panel keys this by the group's id, so another group mounts a new list that begins at its
 * first card.
 */
function GroupCards({ group, onStayPress, getFavoriteTrackingData }: CardInputs & { group: MapPinGroup }) {
  // On a phone of 390 a card is 358 wide and takes 366 with its padding, which is also the snap
  // interval. The remaining 24 show the edge of the next card.
  const width = useCardWidth(4 * GAP);
  return (
    <>
      <MultiplePinHint clusterData={group} />
      <FlatList
        horizontal
        testID="map-group-list"
        data={group.bnbs}
        keyExtractor={({ id }) => String(id)}
        showsHorizontalScrollIndicator={false}
        snapToInterval={width + GAP}
        decelerationRate="fast"
        // Browsers know no interval, but stop at the start of a card with this.
        pagingEnabled
        contentContainerStyle={{ paddingRight: GAP }}
        renderItem={({ item }) => (
          <GroupCard>
            <MapBnbCard
              bnb={item}
              width={width}
              onBnbItemPress={onStayPress}
              getFavoriteTrackingData={getFavoriteTrackingData}
            />
          </GroupCard>
        )}
      />
    </>
  );
}
