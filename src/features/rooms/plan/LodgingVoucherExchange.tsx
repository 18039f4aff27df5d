import { useLocale } from '@/core/locale';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Box, Term, Title, TitleRow } from './LodgingVoucherExchange.styles';

/** On what terms the guest's lodging voucher pays for a room. */
export function LodgingVoucherExchange({ term }: { term: string }) {
  const { t } = useLocale();
  return (
    <Box>
      <TitleRow>
        <Icon type="solid" name="info" size={16} color={colors.danger[5]} />
        <Title>{t('lodging_voucher_notice')}</Title>
      </TitleRow>
      <Term>{term}</Term>
    </Box>
  );
}
