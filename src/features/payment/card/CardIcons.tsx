import { CardIcon, CardIconDisc, CardIconText, CardIconWrap } from '../payment.styles';

/** The kinds of cards that can be paid with. */
export function CardIcons({ hasJcb }: { hasJcb: boolean }) {
  return (
    <CardIconWrap aria-hidden>
      <CardIcon>
        <CardIconText $color="#1a1f71">VISA</CardIconText>
      </CardIcon>
      <CardIcon>
        <CardIconDisc $color="#eb001b" />
        <CardIconDisc $color="#f79e1b" $isSecond />
      </CardIcon>
      {!!hasJcb && (
        <CardIcon testID="card-icon-jcb">
          <CardIconText $color="#0b7a3b">JCB</CardIconText>
        </CardIcon>
      )}
    </CardIconWrap>
  );
}
