import { Fragment, useState } from 'react';

import { type MessageKey, useLocale } from '@/core/locale';
import type { THSRTicketCodes } from '@/data/http';
import { clipboard } from '@/platform/clipboard';
import { THSRPickupMethod } from './THSRPickupMethod';
import {
  Card,
  Code,
  CodeDivider,
  CodeRow,
  Codes,
  CodeTitle,
  CopyText,
  Title,
  WaitingText,
} from './THSRTicketCredential.styles';

const COPIED_TIME_MS = 2000;

const CODES: { field: keyof THSRTicketCodes; title: MessageKey; isSetApart?: boolean }[] = [
  { field: 'outbound', title: 'member.block.inblock_order_outbound_code' },
  { field: 'inbound', title: 'member.block.inblock_order_return_code' },
  { field: 'code', title: 'member.block.inblock_order_ticket_pickup_code', isSetApart: true },
];

/** The codes with which guests get their rail tickets. They may come long after the order is confirmed. */
export function THSRTicketCredential({ voucher = null }: { voucher?: THSRTicketCodes | null }) {
  const { t } = useLocale();
  return (
    <Card testID="thsr-ticket-codes">
      <Title>{t('member.block.inblock_text.order_voucher_info')}</Title>
      {voucher ? (
        <>
          <TicketCredentialDetails voucher={voucher} />
          <THSRPickupMethod />
        </>
      ) : (
        <WaitingText>{t('member.block.inblock_text.order_voucher_desc')}</WaitingText>
      )}
    </Card>
  );
}

export function TicketCredentialDetails({ voucher }: { voucher: THSRTicketCodes }) {
  const { t } = useLocale();
  const [copiedField, setCopiedField] = useState<keyof THSRTicketCodes>();

  function copy(field: keyof THSRTicketCodes) {
    const code = voucher[field];
    if (!code) return;
    clipboard.copy(code);
    setCopiedField(field);
    setTimeout(() => setCopiedField(undefined), COPIED_TIME_MS);
  }

  return (
    <Codes>
      {CODES.map(({ field, title, isSetApart }) => (
        <Fragment key={field}>
          {!!isSetApart && <CodeDivider />}
          <CodeRow>
            <CodeTitle>{t(title)}</CodeTitle>
            <Code testID={`thsr-code-${field}`}>{voucher[field] ?? ''}</Code>
            <CopyText testID={`thsr-code-${field}-copy`} onPress={() => copy(field)}>
              {t(copiedField === field ? 'alert.wording.copy_success' : 'global.button.copy')}
            </CopyText>
          </CodeRow>
        </Fragment>
      ))}
    </Codes>
  );
}
