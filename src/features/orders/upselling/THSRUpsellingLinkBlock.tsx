import { useLocale } from '@/core/locale';
import {
  LinkIcon,
  UpsellingBlock,
  UpsellingInfo,
  UpsellingInfoBlock,
  UpsellingLinkText,
  UpsellingLinkWrapper,
  UpsellingTitle,
} from '@/features/pricing/blocks/upselling.styles';
import { UpsellingPhoto } from './UpsellingPhoto';

export type THSRUpsellingLinkBlockProps = {
  /** What the rail tickets are added to. */
  bnbName: string;
  navToViewPage: () => void;
};

/** Rail tickets, and the booking that they belong to. */
export function THSRUpsellingLinkBlock({ bnbName, navToViewPage }: THSRUpsellingLinkBlockProps) {
  const { t } = useLocale();
  return (
    <UpsellingBlock>
      <UpsellingInfoBlock>
        <UpsellingTitle>{t('success_block_add_on_subtitle')}</UpsellingTitle>
        <UpsellingLinkWrapper testID="check-plan-name" onPress={navToViewPage}>
          <LinkIcon size={16} />
          <UpsellingLinkText>{bnbName}</UpsellingLinkText>
        </UpsellingLinkWrapper>
        <UpsellingInfo>{t('success_block_add_on_des2')}</UpsellingInfo>
      </UpsellingInfoBlock>
      <UpsellingPhoto
        source={require('../../../../assets/images/thsr_logo.png')}
        defaultSource={require('../../../../assets/images/empty_bnb_img_square.png')}
      />
    </UpsellingBlock>
  );
}
