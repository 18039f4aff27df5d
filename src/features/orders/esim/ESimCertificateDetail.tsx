/*
 * Shows the eSIMs of an order in one of three states: still waiting, sent by other means, or a
 * pager through the profiles. ESimCertificateDetail picks the state, and Voucher gives all three
 * the same frame. Profiles keeps the current position and draws one eSIM at a time with its code,
 * copyable fields, deadline and guides. On iOS it adds InstallButton, which hands the shown eSIM's
 * data to the system through a link and reports a failure in a modal.
 */
import { type ReactNode, useState } from 'react';

import { envConfig, isIOS } from '@/core/config';
import { type MessageKey, useLocale } from '@/core/locale';
import type { ESimVoucher } from '@/data/http';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import * as Order from '@/features/pricing/blocks/orderSection.styles';
import { useDeed } from '@/navigation';
import { openExternal } from '@/platform/openExternal';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures/categoryPictures';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';
import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';
import { OVModal } from '@/ui/widgets/OVModal';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { Separator } from '@/ui/widgets/Separator';
import { ListDotItem } from '../blocks/ListDotItem';
import { type FlashMessageRef, useCopy } from '../detail/useCopy';
import { ESimSection } from './ESimSection';
import {
  Body,
  Counter,
  Deadline,
  FieldLabel,
  FieldRow,
  Guides,
  Panel,
  PanelHead,
  PanelTitle,
  QrBox,
  qrStyle,
  StatusRow,
  StatusText,
  TurnButton,
} from './esim.styles';
import { NoticeHighLightText } from './esimGuides';
import { checkESIMInstallSupport, generateESIMUniversalLink } from './esimInstall';

type ESimCertificateDetailProps = {
  orderStatus: string;
  /** Missing when they were sent by e-mail. */
  esims?: ESimVoucher[] | null;
  /**
   * Where copying a field shows its confirmation; without it the text is still copied, but nothing
   * is shown.
   */
  flashMessageRef?: FlashMessageRef;
};

/** The eSIMs of an order: how to get them, or one after the other with its code to scan. */
export function ESimCertificateDetail({ orderStatus, esims, flashMessageRef }: ESimCertificateDetailProps) {
  const { t } = useLocale();

  // Must come before the check for an empty list: an order still being confirmed would otherwise
  // be told that its eSIMs had been sent.
  if (orderStatus === ORDER_TYPES.CONFIRMING) {
    return (
      <Voucher title={t('order_usimsa_voucher_esim_title')}>
        <Order.SubTitle>{t('order_usimsa_voucher_esim_waiting')}</Order.SubTitle>
      </Voucher>
    );
  }
  // Null, a missing list and an empty one are treated alike, so Profiles starts with at least one
  // eSIM.
  if (!esims?.length) {
    return (
      <Voucher title={t('order_usimsa_voucher_esim_title')}>
        <StatusRow>
          <Icon type="solid" name="check-circle" size={16} color={colors.success[5]} />
          <StatusText>{t('order_usimsa_voucher_esim_manual_title')}</StatusText>
        </StatusRow>
        <Order.SubTitle>{t('order_usimsa_voucher_esim_manual_content')}</Order.SubTitle>
      </Voucher>
    );
  }
  return <Profiles esims={esims} flashMessageRef={flashMessageRef} />;
}

/**
 * The shared frame carries one testID, so a test finds the section in each state.
 */
function Voucher({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Order.Container testID="order-esims">
      <Body>
        <Order.Title>{title}</Order.Title>
        {children}
      </Body>
    </Order.Container>
  );
}

type ProfilesProps = { esims: ESimVoucher[]; flashMessageRef?: FlashMessageRef };

function Profiles({ esims, flashMessageRef }: ProfilesProps) {
  const { t, formatDate } = useLocale();
  const copy = useCopy(flashMessageRef);
  // Counts from zero; the texts add one. With three eSIMs and position 1, the counter receives n 2
  // and total_amount 3.
  const [position, setPosition] = useState(0);

  const total = esims.length;
  const isPlural = total > 1;
  // The fallback keeps this from throwing if the list gets shorter than the position. The fields
  // are then undefined and show as blank.
  const { qrCode, ios, android, expiryDate } = esims[position] ?? {};

  // Step is -1 or 1. A button is disabled when there is no eSIM on that side: position 0 looks up
  // index -1, and the last of three looks up index 3, both undefined. This keeps the position
  // within the list. For a single eSIM both buttons are still rendered, but marked as hidden.
  const renderTurnButton = (icon: string, step: number) => (
    <TurnButton
      testID={step < 0 ? 'esim-previous' : 'esim-next'}
      aria-hidden={!isPlural}
      disabled={!esims[position + step]}
      onPress={() => setPosition(position + step)}
      $isHidden={!isPlural}
    >
      <Icon name={icon} size={20} gapWidth={0} color={colors.primary[5]} />
    </TurnButton>
  );
  // The text shown and the text copied are the same value, so they can't differ. A missing value
  // becomes an empty string.
  const renderCopyable = (label: MessageKey, value = '') => (
    <ESimSection.CopyableField label={t(label)} value={value} onPressCopy={() => copy(value)} />
  );

  // Title, panel heading and counter switch together on isPlural, so a single eSIM shows no
  // numbering. The install button is drawn on iOS only, while the fields for both systems are
  // always there, as the eSIM may be meant for another phone.
  return (
    <Voucher
      title={
        isPlural
          ? t('order_usimsa_voucher_esim_title_mutiple', { total_amount: total })
          : t('order_usimsa_voucher_esim_title')
      }
    >
      <Panel>
        <PanelHead>
          {renderTurnButton('chevron-left', -1)}
          <PanelTitle>
            {isPlural
              ? t('order_usimsa_voucher_esim_qrcode_title_multiple', { n: position + 1 })
              : t('order_usimsa_voucher_esim_qrcode_title')}
          </PanelTitle>
          {renderTurnButton('chevron-right', 1)}
        </PanelHead>
        {!!isPlural && (
          <Counter testID="esim-counter">
            {t('order_usimsa_voucher_esim_qrcode_title_order', { n: position + 1, total_amount: total })}
          </Counter>
        )}
        <ESimSection>
          <QrBox>
            <PlaceHolderFastImage
              source={{ uri: getImageWithSize(qrCode?.imageUrl, IMAGE_SIZE.LG) }}
              defaultSource={DEFAULT_IMAGE.WIFI_SIM_CARDS}
              style={qrStyle}
              imgResizeMode="contain"
            />
          </QrBox>
          {!!isIOS && <InstallButton ios={ios} />}
          <ESimSection.ReadOnlyField label={t('order_usimsa_voucher_esim_iccid_title')} value={qrCode?.iccid ?? ''} />
        </ESimSection>
        <Separator margin="0" />
        <ESimSection title={t('order_usimsa_voucher_esim_ios_title')}>
          {renderCopyable('order_usimsa_voucher_esim_smdp_title', ios?.smdp)}
          {renderCopyable('order_usimsa_voucher_esim_activate_code_title', ios?.activationCode)}
        </ESimSection>
        <Separator margin="0" />
        <ESimSection title={t('order_usimsa_voucher_esim_android_title')}>
          {renderCopyable('order_usimsa_voucher_esim_activate_code_title', android?.activationCode)}
        </ESimSection>
      </Panel>
      {!!expiryDate && (
        <FieldRow>
          <FieldLabel>{t('order_usimsa_voucher_esim_activate_limit_date_title')}</FieldLabel>
          <Deadline testID="esim-deadline">{formatDate(expiryDate, 'YYYY/MM/DD (dd)')}</Deadline>
        </FieldRow>
      )}
      <Guides>
        <Order.Title>{t('order_usimsa_voucher_esim_direction_title')}</Order.Title>
        {GUIDES.map(([text, link]) => (
          <ListDotItem key={text} text={<NoticeHighLightText text={text} link={link} />} />
        ))}
        <ListDotItem text={t('order_usimsa_voucher_esim_direction_content1')} />
        <ListDotItem text={t('order_usimsa_voucher_esim_direction_content2')} />
      </Guides>
    </Voucher>
  );
}

/**
 * Pairs each guide's text with its link; the text key also serves as the React key and so must
 * stay unique. The list stands below Profiles but is read only when that renders, after the module
 * has loaded.
 */
const GUIDES: [text: MessageKey, link: string][] = [
  ['order_usimsa_voucher_esim_direction_ios_video', envConfig.USIMSA_LINKS.IOS_INSTALLATION_VIDEO],
  ['order_usimsa_voucher_esim_direction_ios', envConfig.USIMSA_LINKS.IOS_INSTRUCTION],
  ['order_usimsa_voucher_esim_direction_android', envConfig.USIMSA_LINKS.ANDROID_INSTRUCTION],
];

/** Hands the eSIM to the phone, which asks its owner before it installs it. */
function InstallButton({ ios = {} }: Pick<ESimVoucher, 'ios'>) {
  const { t } = useLocale();
  const [isAlertVisible, setIsAlertVisible] = useState(false);
  // The initial message is never seen, because the modal opens only through raise, which sets the
  // message first. It is kept apart from the visibility, so the wording stays in place while the
  // modal closes.
  const [alert, setAlert] = useState<MessageKey>('alert.wording.unexpected_error');

  function raise(message: MessageKey) {
    setAlert(message);
    setIsAlertVisible(true);
  }

  // While the deed runs, isInstalling both shows the button as loading and disables it, so a
  // second press can't start another install.
  const [install, isInstalling] = useDeed(async () => {
    // Support is checked first, so a phone that can't install gets its own explanation rather than
    // the general error.
    if (!checkESIMInstallSupport()) {
      raise('order_usimsa_voucher_esim_qrcode_app_btn_alert_content');
      return;
    }
    // The chain stops at the first missing part: without an smdp or an activation code no link is
    // built or opened. An empty value and a link that does not open both end in the same general
    // error below.
    const isOpened = ios.smdp && ios.activationCode && (await openExternal(generateESIMUniversalLink(ios)));
    if (!isOpened) raise('alert.wording.unexpected_error');
  });

  return (
    <>
      <Button
        testID="esim-install"
        size="large"
        isFluid
        isLoading={isInstalling}
        disabled={isInstalling}
        onPress={install}
      >
        {t('order_usimsa_voucher_esim_qrcode_app_btn')}
      </Button>
      <OVModal
        isVisible={isAlertVisible}
        title={t('alert.wording.headsup')}
        message={t(alert)}
        positiveButton={{ text: t('common_confirm'), onPress: () => setIsAlertVisible(false) }}
      />
    </>
  );
}
