/*
 * Shows the pickup method as a radio group with one button that is already selected, and below it
 * the steps as a numbered list. No choice is kept: the selected value is a constant and the change
 * handler does nothing.
 */
import { useLocale } from '@/core/locale';
import * as Check from '@/ui/form/checkPage.styles';
import { RadioButtonGroup, RadioButtonGroupWrapper } from '@/ui/form/RadioButtonGroup';
import { Divider, Line, LineNumber, LineText } from './THSRTicketPickupMethod.styles';

const ONLY_METHOD = 'code';

/** The one way to pick up rail tickets, step by step. */
export function THSRTicketPickupMethod() {
  const { t } = useLocale();
  // The steps are one translated text with a step on each line: "Open\nScan" becomes "1." with
  // "Open" and "2." with "Scan". An empty line would be numbered too.
  return (
    <>
      <Check.Title>{t('check.block.inblock_title.ticket_pickup')}</Check.Title>
      <RadioButtonGroupWrapper>
        <RadioButtonGroup
          testIDPrefix="ticket-pickup"
          selectedValue={ONLY_METHOD}
          radioButtons={[{ title: t('check.block.ticket_pickup_methods'), value: ONLY_METHOD }]}
          onChange={() => {}}
        />
      </RadioButtonGroupWrapper>
      <Divider />
      <Check.Title>{t('check.block.inblock_title.ticket_pickup_title')}</Check.Title>
      {t('check.block.inblock_title.ticket_pickup_des')
        .split('\n')
        .map((text, index) => (
          <Line key={index}>
            <LineNumber>{`${index + 1}.`}</LineNumber>
            <LineText>{text}</LineText>
          </Line>
        ))}
    </>
  );
}
