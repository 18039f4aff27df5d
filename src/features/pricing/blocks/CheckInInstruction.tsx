import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { Button } from '@/ui/widgets/Button';
import { Container, Content, Header, Title, Value } from './CheckInInstruction.styles';

type WithHouseRule = { houseRule?: { policy?: string | null } | null };

/** What the property asks of its guests; the stay's own words go before the order's. */
export function CheckInInstruction({ order, bnb }: { order?: WithHouseRule; bnb?: WithHouseRule }) {
  const { t } = useLocale();
  const [isExpanded, setIsExpanded] = useState(false);
  const text = bnb?.houseRule?.policy || order?.houseRule?.policy;
  if (!text) return null;

  return (
    <Container testID="check-in-instruction">
      <Header>
        <Title>{t('check_block_title_check_in_instruction')}</Title>
        <Button
          testID="check-in-instruction-toggle"
          type="flat"
          size="small"
          onPress={() => setIsExpanded(!isExpanded)}
        >
          {t(isExpanded ? 'action_collapse' : 'btn_show_more')}
        </Button>
      </Header>
      {!!isExpanded && (
        <Content>
          <Value>{text}</Value>
        </Content>
      )}
    </Container>
  );
}
