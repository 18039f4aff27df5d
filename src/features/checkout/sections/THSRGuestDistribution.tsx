/*
 * Turns the rooms of a rail bundle into a title with the totals and one group of lines per kind of
 * guest. The hook does the counting and returns translation keys, which are translated here with
 * their counts.
 */
import { useLocale } from '@/core/locale';
import type { THSRGuestRoom } from '@/core/utils';
import { getRoomUnitWording } from '@/data/rules/roomDistribution';
import * as Check from '@/ui/form/checkPage.styles';
import { useGuestDistribution } from './guestDistribution';
import { Group, GroupLine, Groups, GroupTitle } from './THSRGuestDistribution.styles';

type THSRGuestDistributionProps = {
  distribution: THSRGuestRoom[];
  roomCount: number;
  /** Decides whether rooms, beds, floors or houses are counted. */
  roomType?: number;
};

/** How the guests of a bundle are spread over the beds. */
export function THSRGuestDistribution({ distribution, roomCount, roomType }: THSRGuestDistributionProps) {
  const { t } = useLocale();
  const { adultCount, childCount, guests } = useGuestDistribution(distribution);
  // The unit's wording depends on the room count as well as the type, so both go into the lookup.
  // Both titles get the same values.
  const counts = { adultCount, childCount, roomCount, roomUnit: getRoomUnitWording(roomType, roomCount, t) };

  // With childCount 0 the title speaks of adults only. The untranslated group titles and line keys
  // serve as React keys, so they must differ within their lists.
  return (
    <>
      <Check.Title>
        {t(
          childCount > 0
            ? 'check.block.form.title.guest_distribution_has_children'
            : 'check.block.form.title.guest_distribution_only_adult',
          counts,
        )}
      </Check.Title>
      <Groups testID="thsr-guest-distribution">
        {guests.map(({ title, lines }) => (
          <Group key={title}>
            <GroupTitle>{t(title)}</GroupTitle>
            {lines.map(({ key, count }, index) => (
              <GroupLine key={key} $isFirst={index === 0}>
                {t(key, { count })}
              </GroupLine>
            ))}
          </Group>
        ))}
      </Groups>
    </>
  );
}
