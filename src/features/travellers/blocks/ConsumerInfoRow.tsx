import { InfoLabel, InfoRow, InfoValue } from './ConsumerInfoRow.styles';

type ConsumerInfoRowProps = { label: string; value: string; testID?: string };

/** One thing that is known of a guest. */
export function ConsumerInfoRow({ label, value, testID }: ConsumerInfoRowProps) {
  return (
    <InfoRow testID={testID}>
      <InfoLabel>{label}</InfoLabel>
      <InfoValue>{value}</InfoValue>
    </InfoRow>
  );
}
