/*
 * Shows the member's notices and runs in two modes. Normally a press marks a notice as read and
 * opens what it points to; in edit mode it only ticks the notice, and the bottom bar marks all
 * ticked ones together. Both ways end in setNotificationsAsRead, which also leaves edit mode. The
 * notices and their loading state belong to useNotifications, while the mode and the ticked ids
 * are kept here.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList } from 'react-native';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { MemberNotification } from '@/data/http';
import { useAppSelector } from '@/data/store';
import { withMember } from '@/data/withMember';
import { navigate, ROUTE_NAME_MAP, useHiddenTabBar } from '@/navigation';
import { Checkbox } from '@/ui/form/Checkbox';
import { Header } from '@/ui/widgets/Header';
import { LoadFailure } from '@/ui/widgets/LoadFailure';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { CheckableListItem } from '../CheckableListItem';
import { ListItem } from '../ListItem';
import { useNotifications } from '../useNotifications';
import {
  Body,
  BottomBar,
  CheckboxWrapper,
  EmptyFrame,
  Row,
  Rule,
  SelectButton,
  SetAsReadButton,
  StyledText,
  Wrapper,
} from './NotificationList.styles';

/** What the agency told the member about orders. Several notices can be marked as read together. */
export function NotificationList() {
  const { t } = useLocale();
  const token = useAppSelector(({ user }) => user.token);
  const { notifications, isLoading, isFetching, hasFailed, retry, markAsRead, refreshUnreadStatus } =
    useNotifications();
  const [isEditMode, setIsEditMode] = useState(false);
  // Holds ids rather than notices, so the ticks do not depend on the objects of one particular
  // load.
  const [checkedIds, setCheckedIds] = useState<number[]>([]);
  // Follows the same flag as the bottom bar, so the bar with the button takes the place of the tab
  // bar.
  useHiddenTabBar(isEditMode);

  // Wrapped as an effect event so that the effect below can have an empty dependency list: it runs
  // when the screen mounts, not whenever the hook returns a new function.
  const refreshDot = useEffectEvent(refreshUnreadStatus);
  useEffect(() => {
    refreshDot();
  }, []);

  function handleSelectPress() {
    // Ticks are cleared on the way in, not on the way out, so ids left from a cancelled or
    // finished round cannot be marked by the next one.
    if (!isEditMode) setCheckedIds([]);
    setIsEditMode(!isEditMode);
    // isEditMode is still the value from before the press, as setting state does not change it
    // within this call: true here means that the member has just cancelled.
    ZuRivivere.logEvent('Notification_Click_Mark_as_Read', { group: isEditMode ? 'cancel' : 'select' });
  }

  // Used for one opened notice as well as for the ticked ones. When a notice is opened, edit mode
  // is already off and the first line changes nothing.
  function setNotificationsAsRead(ids: number[]) {
    setIsEditMode(false);
    markAsRead(ids);
    ZuRivivere.logEvent('Notification_has_Read');
  }

  function toggle(id: number) {
    // Builds a new array each time, since React would skip the render if the same array came back:
    // [3, 5] with 5 pressed gives [3], and pressed again [3, 5].
    setCheckedIds(checkedIds.includes(id) ? checkedIds.filter((checkedId) => checkedId !== id) : [...checkedIds, id]);
  }

  // Marks the notice as read first, whether or not it leads anywhere. A usable link wins over an
  // orderId; a notice with neither stays on this screen, but is still marked and logged.
  function open({ id, link, orderId, title }: MemberNotification) {
    setNotificationsAsRead([id]);
    // The link is combined with the member's token before the test, so the branch depends on the
    // finished address and not on the raw link.
    const source = withMember(link, token);
    if (source) {
      navigate(ROUTE_NAME_MAP.REVIEW_STACK, { screen: ROUTE_NAME_MAP.REVIEW_FORM, params: { source } });
    } else if (orderId) {
      navigate(ROUTE_NAME_MAP.ORDER_STACK, {
        screen: ROUTE_NAME_MAP.ORDER_DETAIL,
        params: { from: 'notification', orderId },
      });
    }
    ZuRivivere.logEvent('Notification_Click_Notice', { group: title });
  }

  // The button to select is offered only when nothing is being fetched and at least one notice is
  // unread.
  const canSelect = !isFetching && notifications.some(({ isRead }) => !isRead);
  // Compares lengths only, which is enough as long as the ticked ids are distinct and belong to
  // the notices shown; toggle and select-all add them in just that way.
  const isAllChecked = checkedIds.length === notifications.length;
  // The top checkbox clears when anything is ticked and ticks everything otherwise: with 2 of 5
  // ticked it looks indeterminate, one press leaves 0 and the next gives 5. The list depends only
  // on there being notices, so it can stand together with the loading sign or the failure, whereas
  // the empty notice needs both of these to be absent.
  return (
    <Wrapper>
      <Header
        title={t('notification_center.title.1')}
        showLeft={false}
        onLeftButtonPressed={() => {}}
        rightButton={
          canSelect && (
            <SelectButton testID="notification-select" accessibilityRole="button" onPress={handleSelectPress}>
              <StyledText allowFontScaling={false}>
                {isEditMode ? t('notification_center.mark_as_read_3') : t('notification_center.mark_as_read_1')}
              </StyledText>
            </SelectButton>
          )
        }
      />
      {!!isEditMode && (
        <CheckboxWrapper>
          <Checkbox
            testID="notification-select-all"
            title={t('notification_center.mark_as_read_4')}
            defaultValue={isAllChecked}
            isIndeterminate={checkedIds.length > 0 && !isAllChecked}
            onChange={() => setCheckedIds(checkedIds.length > 0 ? [] : notifications.map(({ id }) => id))}
          />
        </CheckboxWrapper>
      )}
      <Body>
        {!!isLoading && <NativeLoading />}
        {!!hasFailed && <LoadFailure onRetry={retry} />}
        {!isLoading && !hasFailed && notifications.length === 0 && <NoNotifications />}
        {notifications.length > 0 && (
          <FlatList
            testID="notifications"
            data={notifications}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => (
              <Row>
                <CheckableListItem
                  testID={`notification-${item.id}`}
                  isCheckable={isEditMode}
                  isChecked={checkedIds.includes(item.id)}
                  onPress={() => (isEditMode ? toggle(item.id) : open(item))}
                >
                  <ListItem {...item} />
                </CheckableListItem>
              </Row>
            )}
            ItemSeparatorComponent={Rule}
            contentContainerStyle={{ paddingBottom: 40 }}
          />
        )}
      </Body>
      {!!isEditMode && (
        <BottomBar>
          <SetAsReadButton
            testID="notification-set-as-read"
            accessibilityRole="button"
            onPress={() => setNotificationsAsRead(checkedIds)}
          >
            <StyledText>{t('notification_center.mark_as_read_2')}</StyledText>
          </SetAsReadButton>
        </BottomBar>
      )}
    </Wrapper>
  );
}

/**
 * Rendered only after a load that has ended without failure, so it can say plainly that there are
 * no notices.
 */
function NoNotifications() {
  const { t } = useLocale();
  return (
    <EmptyFrame testID="no-notifications">
      <NoResultPage
        image={require('../../../../assets/images/no_notification_result.png')}
        title={t('notification_center.no_result')}
      />
    </EmptyFrame>
  );
}
