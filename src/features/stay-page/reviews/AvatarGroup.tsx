import { useLocale } from '@/core/locale';
import type { BnbReview } from '@/data/http';
import { Avatar } from '@/ui/widgets/Avatar';
import { Name, Place, Row, Texts } from './AvatarGroup.styles';
import { maskName } from './maskName';

export type AvatarGroupProps = { user: NonNullable<BnbReview['user']>; isPartner?: boolean };

/** Who wrote a review, as far as the guest wants it known. */
export function AvatarGroup({ user, isPartner = false }: AvatarGroupProps) {
  const { t } = useLocale();
  const { name = '', avatar, locationName, isAnonymous, isDeletedMember } = user;
  const isHidden = Boolean(isAnonymous || isDeletedMember);
  let shownName = isAnonymous ? maskName(name) : name;
  if (isDeletedMember) shownName = t('view.review_anonymous');
  return (
    <Row>
      <Avatar name={isHidden ? t('view.review_anonymous_pic') : name} avatarUri={isHidden ? undefined : avatar} />
      <Texts>
        <Name testID="reviewer-name">{shownName}</Name>
        <Place>{isPartner ? t('view_review_residence_not_disclosed') : (locationName ?? '')}</Place>
      </Texts>
    </Row>
  );
}
