import { dateLibrary, useLocale } from '@/core/locale';
import { Box, From, Reply, Row, Time } from './HostReply.styles';

export type HostReplyProps = { replyTime: string | undefined; replyContent: string };

const DATE = 'YYYY/MM/DD';

export function HostReply({ replyTime, replyContent }: HostReplyProps) {
  const { t } = useLocale();
  const hasTime = Boolean(replyTime) && dateLibrary(replyTime).isValid();
  return (
    <Box testID="host-reply">
      <Row>
        <From>{t('view.review.wording.reply_from_host')}</From>
        {!!hasTime && <Time>{dateLibrary(replyTime, DATE).format(DATE)}</Time>}
      </Row>
      <Reply>{replyContent}</Reply>
    </Box>
  );
}
