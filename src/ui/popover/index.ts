export { InputPopoverModal, InputPopoverProvider, InputPopoverTrigger, useInputPopover } from './InputPopover';
export { PASSPORT_HINT_POPOVER_ID, PassportHintPopover } from './PassportHintPopover';
export { Popover, type PopoverHandle, type PopoverRouteParams } from './Popover';
export { Content, ContentComponentWrapper, IconTrigger, IconTriggerWrapper, Mask, Text, Title } from './Popover.styles';
export { PopoverLink } from './PopoverLink';
export {
  MARGIN_TOP_FOR_POPOVER,
  POPOVER_CONTAINER_WIDTH,
  POPOVER_TYPES,
  type PopoverType,
  setPopoverPosition,
} from './popoverPlacement';
export { QuestionPopover } from './QuestionPopover';
