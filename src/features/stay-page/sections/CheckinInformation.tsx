import { useLocale } from '@/core/locale';
import { CHECK_IN_TYPE } from '@/core/utils';
import type { CheckInInfo } from '@/data/http';
import { getIsSelfCheckIn } from '@/data/rules/selfCheckIn';
import { Block, BlockTitle } from '@/ui/widgets/detailPage';
import { FeaturesLabel } from '@/ui/widgets/FeaturesLabel';
import { CheckinTypeWrap, FacilityItems } from './checkInBlocks.styles';

type CheckinInformationProps = {
  information: Pick<CheckInInfo, 'type' | 'earlyCheckIn' | 'livingWithHost'>;
  isHalcyra?: boolean;
};

export function CheckinInformation({ information, isHalcyra = false }: CheckinInformationProps) {
  const { t } = useLocale();
  const { type, earlyCheckIn, livingWithHost } = information;
  const hasDesk = type === CHECK_IN_TYPE.FRONT_DESK_CHECK_IN || type === CHECK_IN_TYPE.SELF_CHECK_IN_WITH_FRONT_DESK;

  const ways = (
    <>
      {getIsSelfCheckIn(type) && !isHalcyra && (
        <FeaturesLabel iconName="ov-icon-self-check-in" text={t('view.checkin_info_tag.self_checkin')} />
      )}
      {!!hasDesk && (
        <FeaturesLabel iconName="ov-icon-self-check-in" text={t('view.checkin_info_tag.self_checkin_front_desk')} />
      )}
    </>
  );

  const takesBoth = type === CHECK_IN_TYPE.SELF_CHECK_IN_WITH_FRONT_DESK;
  const wayLabels = takesBoth ? <CheckinTypeWrap>{ways}</CheckinTypeWrap> : ways;

  return (
    <Block>
      <BlockTitle>{t('view.tab.checkin_info')}</BlockTitle>
      <FacilityItems>
        {wayLabels}
        {earlyCheckIn ? (
          <FeaturesLabel iconName="ov-icon-early-check-in" text={t('view.checkin_info_tag.early_checkin')} />
        ) : (
          <FeaturesLabel iconName="ov-icon-no-early-check-in" text={t('view.checkin_info_tag.no_early_checkin')} />
        )}
        {!!livingWithHost && (
          <FeaturesLabel iconName="ov-icon-landlord" text={t('view.checkin_info_tag.stay_with_host')} />
        )}
      </FacilityItems>
    </Block>
  );
}
