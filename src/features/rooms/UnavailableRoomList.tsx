/*
 * Shows a picture, a prompt and one button when no rooms can be listed. A single flag picks the
 * wording of both prompt and button, and the press goes to the caller in either case.
 */
import { CDN_URL } from '@/core/config';
import { useLocale } from '@/core/locale';
import { Button } from '@/ui/widgets/Button';
import { Content, Picture, PictureStrip, Prompt } from './UnavailableRoomList.styles';

const NO_BED_TRANSPARENT_PIC = `${CDN_URL}/static/images/no_bnb_transparent.png`;

/**
 * Without `timeNotProvided` the texts speak of missing stock and of changing the date or the
 * number of people.
 */
type UnavailableRoomListProps = { timeNotProvided?: boolean; onDatePress?: () => void };

/** Stands in for the rooms when there is none, or no date to look for them. */
export function UnavailableRoomList({ timeNotProvided = false, onDatePress }: UnavailableRoomListProps) {
  const { t } = useLocale();
  return (
    <>
      <PictureStrip>
        <Picture source={{ uri: NO_BED_TRANSPARENT_PIC }} contentFit="contain" />
      </PictureStrip>
      <Content>
        <Prompt>
          {t(timeNotProvided ? 'view_select_date_to_view_rooms_and_prices' : 'view_no_stock_change_date_or_people')}
        </Prompt>
        <Button type="solid" level="primary" size="large" isFluid onPress={onDatePress}>
          {t(timeNotProvided ? 'view_select_date' : 'modify_date_or_people')}
        </Button>
      </Content>
    </>
  );
}
