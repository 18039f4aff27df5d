/*
 * Lays out one titled block of label and value rows, where a row either just shows its value or
 * also offers a copy action. The two row components are attached to the section function, so a
 * single import of ESimSection gives a caller all three.
 */
import type { ReactNode } from 'react';

import { useLocale } from '@/core/locale';
import { CopyText, FieldLabel, FieldRow, FieldValue, SectionBox, SectionTitle } from './esim.styles';

/** A part of an eSIM voucher. */
export function ESimSection({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <SectionBox>
      {!!title && <SectionTitle>{title}</SectionTitle>}
      {children}
    </SectionBox>
  );
}

type FieldProps = { label: string; value: string };

function ReadOnlyField({ label, value }: FieldProps) {
  return (
    <FieldRow>
      <FieldLabel>{label}</FieldLabel>
      <FieldValue>{value}</FieldValue>
    </FieldRow>
  );
}

/**
 * Copying itself is left to onPressCopy. The label is part of the accessibility label so that a
 * screen reader can tell several copy buttons apart.
 */
function CopyableField({ label, value, onPressCopy }: FieldProps & { onPressCopy: () => void }) {
  const { t } = useLocale();
  return (
    <FieldRow>
      <FieldLabel>{label}</FieldLabel>
      <FieldValue>{value}</FieldValue>
      <CopyText accessibilityLabel={`${t('order_usimsa_voucher_esim_copy')} ${label}`} onPress={() => onPressCopy()}>
        {t('order_usimsa_voucher_esim_copy')}
      </CopyText>
    </FieldRow>
  );
}

ESimSection.CopyableField = CopyableField;
ESimSection.ReadOnlyField = ReadOnlyField;
