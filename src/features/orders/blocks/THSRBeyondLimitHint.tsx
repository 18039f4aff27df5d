import { envConfig } from '@/core/config';
import { openExternal } from '@/platform/openExternal';
import { TextWithLink } from '@/ui/widgets/TextWithLink';
import { HintText } from './THSRUpsellingBlock.styles';

const SIZES = { sm: { fontSize: 14, lineHeight: 20 }, md: { fontSize: 16, lineHeight: 24 } } as const;

type THSRBeyondLimitHintProps = {
  /** With its links marked as `TextWithLink` reads them; all lead to the same form. */
  text: string;
  size?: keyof typeof SIZES;
};

/** Asks guests for the train that they want, as long as the railway does not sell it. */
export function THSRBeyondLimitHint({ text, size = 'md' }: THSRBeyondLimitHintProps) {
  return (
    <HintText testID="thsr-beyond-limit" style={SIZES[size]}>
      <TextWithLink
        text={text}
        textStyle={SIZES[size]}
        onLinkPress={() => void openExternal(envConfig.THSR_BEYOND_LIMIT_FORM_URL)}
      />
    </HintText>
  );
}
