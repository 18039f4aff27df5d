import type { ReactNode } from 'react';

import { useLocale } from '@/core/locale';
import { getReceiptText, getReceiptType } from '@/data/rules/receipt';
import { Block, Container, Content, SubTitle, Title, TitleWrapperRow } from './orderSection.styles';

type OrderNoteProps = { testID: string; title: string; children: ReactNode };

/** One fact about an order, below its title. */
export function OrderNote({ testID, title, children }: OrderNoteProps) {
  return (
    <Container testID={testID}>
      <Content>
        <Block>
          <TitleWrapperRow>
            <Title>{title}</Title>
          </TitleWrapperRow>
          {children}
        </Block>
      </Content>
    </Container>
  );
}

function Line({ children }: { children: string }) {
  return (
    <TitleWrapperRow>
      <SubTitle>{children}</SubTitle>
    </TitleWrapperRow>
  );
}

type MemberOrderReceiptProps = { bnb: { invoiceType?: number | string }; ubn?: string | null };

/** Which receipt the guest gets, and the tax number on it. */
export function MemberOrderReceipt({ bnb, ubn }: MemberOrderReceiptProps) {
  const { t } = useLocale();
  return (
    <OrderNote testID="order-receipt" title={t('view.title.invoice_receipt')}>
      <Line>{getReceiptText(getReceiptType(bnb.invoiceType), t)}</Line>
      {Boolean(ubn) && <Line>{`${t('common_invoice')}：${ubn}`}</Line>}
    </OrderNote>
  );
}

export function MemberOrderSpecialRequest({ specialRequest }: { specialRequest?: string | null }) {
  const { t } = useLocale();
  if (!specialRequest) return null;
  return (
    <OrderNote testID="order-special-request" title={t('success.title.special_request')}>
      <Line>{specialRequest}</Line>
    </OrderNote>
  );
}

/** What the guest agreed to when paying with a lodging voucher. */
export function MemberLodgingVoucherNotice() {
  const { t } = useLocale();
  return (
    <OrderNote testID="order-lodging-voucher" title={t('member.block.inblock_title.lodging_voucher')}>
      <Line>{t('check.block.checkbox.read_lodging_voucher')}</Line>
    </OrderNote>
  );
}
