import type { RefundTimelineNode } from './blocks/refundSteps';
import {
  Dot,
  Indicator,
  Info,
  Line,
  LineWrapper,
  Node,
  StyledText,
  VerticalLine,
  Wrap,
} from './RefundPolicyTimelineTemplate.styles';

export function RefundPolicyTimelineTemplate({ nodes }: { nodes: RefundTimelineNode[] }) {
  return (
    <Wrap testID="refund-timeline">
      {nodes.map((node, index) => (
        // Two steps may read alike.
        <TimelineNode key={`${index} ${node.tip}`} {...node} isFirstBlock={index === 0} />
      ))}
    </Wrap>
  );
}

export function TimelineNode({ tip, deadline, color, isFirstBlock }: RefundTimelineNode & { isFirstBlock: boolean }) {
  return (
    <Node>
      <LineWrapper>
        <VerticalLine $color={color} $isFirst={isFirstBlock} />
        <Indicator>
          <Dot $color={color} />
          <Line $color={color} />
        </Indicator>
      </LineWrapper>
      <Info>
        <StyledText $color={color}>{tip}</StyledText>
        <StyledText $isBold>{deadline}</StyledText>
      </Info>
    </Node>
  );
}
