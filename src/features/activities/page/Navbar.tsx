import { useLocale } from '@/core/locale';
import type { ActivityRecord } from '@/data/http';
import { useScreen } from '@/navigation';
import { share } from '@/platform/share';
import { PageNavbar, type PageNavbarProps } from '@/ui/widgets/detailPage';
import { getShareLink } from './getShareLink';

type NavbarProps = Pick<PageNavbarProps, 'headerStyles' | 'reversedHeaderStyles'> & {
  activity: Pick<ActivityRecord, 'id' | 'name' | 'isGroup'>;
  /** "YYYY-MM-DD", put into the shared link. */
  activityStartDate?: string | null;
};

/** The head of an activity's, tour's or cruise's page. */
export function Navbar({ activity, activityStartDate = null, ...styles }: NavbarProps) {
  const { locale } = useLocale();
  const screen = useScreen();
  return (
    <PageNavbar
      {...styles}
      title={activity.name}
      onBack={screen.close}
      onShare={() =>
        share({ message: `${activity.name} - Orvane`, url: getShareLink({ activity, locale, activityStartDate }) })
      }
    />
  );
}
