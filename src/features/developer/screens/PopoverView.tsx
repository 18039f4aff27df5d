// biome-ignore-all lint/correctness/noReactNativeRawText: the popover's parts and the label are texts.
import { envConfig } from '@/core/config';
import { IconTrigger, IconTriggerWrapper, POPOVER_TYPES, Popover } from '@/ui/popover';
import { Column, Label, Row, Wrapper } from './PopoverView.styles';

const UPPER = [POPOVER_TYPES.RIGHT_BOTTOM, POPOVER_TYPES.CENTER_BOTTOM, POPOVER_TYPES.LEFT_BOTTOM];
const LOWER = [POPOVER_TYPES.RIGHT_TOP, POPOVER_TYPES.CENTER_TOP, POPOVER_TYPES.LEFT_TOP];

/** The popover in its six placements, each opening towards the middle of the screen. */
export function PopoverView() {
  return (
    <Wrapper>
      {[UPPER, LOWER].map((row) => (
        <Row key={row[0]} $isUpper={row === UPPER}>
          {row.map((type) => (
            <Column key={type} testID={`popover-${type}`}>
              <Popover type={type} contentComponent={content}>
                <Trigger />
              </Popover>
              <Label>測試元件</Label>
            </Column>
          ))}
        </Row>
      ))}
    </Wrapper>
  );
}

const Trigger = ({ isFocus }: { isFocus?: boolean }) => (
  <IconTriggerWrapper isFocus={isFocus}>
    <IconTrigger />
  </IconTriggerWrapper>
);

const content = (
  <>
    <Popover.Title>包棟房型選擇</Popover.Title>
    <Popover.Content>
      若欲選擇包棟房型，房間數須以欲選擇的棟數為單位；若要選擇背包客房型，房間數單位欲選擇的床數為單。
    </Popover.Content>
    <Popover.Link url={envConfig.WEB_DOMAIN}>了解更多</Popover.Link>
  </>
);
