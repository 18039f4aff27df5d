import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Contents, Line, LineIcon, LineText } from './Overview.styles';

export function SummaryContents({ contents = [] }: { contents?: readonly string[] }) {
  return (
    <Contents>
      {contents.map((text) => (
        <Line key={text}>
          <LineIcon>
            <Icon type="solid" name="star" size={16} color={colors.warning[5]} gapWidth={8} />
          </LineIcon>
          <LineText>{text}</LineText>
        </Line>
      ))}
    </Contents>
  );
}
