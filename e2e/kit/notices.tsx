// biome-ignore-all lint/correctness/noReactNativeRawText: a button puts its words into a text itself.
import { useState } from 'react';
import { Text } from 'react-native';

import { Button } from '@/ui/widgets/Button';
import { FlashNoticeWithButton } from '@/ui/widgets/FlashNoticeWithButton';
import { Notify } from '@/ui/widgets/Notify';
import { OVModal, type OVModalProps } from '@/ui/widgets/OVModal';
import { Page, Sample } from './parts';

/**
 * Each key serves three times: as the label of a button, as the end of its `dialog-` test ID and
 * as the value kept in state while that dialog is open. A new entry therefore gets its button by
 * itself, but renaming one changes a test ID. The entries differ in which parts they leave out:
 * `loading` has no title and no text on its positive button, and `bare` has no buttons.
 */
const DIALOGS: Record<string, OVModalProps> = {
  both: {
    title: 'Delete this account?',
    message: 'Your bookings stay valid, but you can no longer see them here.',
    positiveButton: { text: 'Delete', isDanger: true },
    negativeButton: { text: 'Keep it' },
  },
  loading: {
    message: 'No title.',
    positiveButton: { isLoading: true },
    negativeButton: { text: 'No', isDanger: true },
  },
  wrapping: {
    title: 'Long labels',
    message: 'They do not fit side by side.',
    positiveButton: { text: 'Continue with the payment' },
    negativeButton: { text: 'Go back to the rooms' },
  },
  bare: { title: 'Nothing to press', message: 'It closes by its backdrop.' },
};

export function Notices() {
  // Holds the key of the open dialog, and an empty string when none is open. One `OVModal` serves
  // all the entries: the lookup then finds nothing, and spreading undefined adds no props.
  const [dialog, setDialog] = useState('');
  const [sent, setSent] = useState<string[]>([]);
  // Appends through the updater because the notice calls back after the render that made the
  // callback. Reading `sent` directly could drop a word logged in between.
  const log = (text: string) => setSent((all) => [...all, text]);

  return (
    <Page>
      <Sample name="dialogs">
        {Object.keys(DIALOGS).map((name) => (
          <Button key={name} testID={`dialog-${name}`} onPress={() => setDialog(name)}>
            {name}
          </Button>
        ))}
      </Sample>
      <Sample name="toast">
        <Button
          testID="toast"
          onPress={() => Notify.show({ title: 'Saved', description: 'You find it under Favourites' })}
        >
          Toast
        </Button>
        <Button testID="toast-map" onPress={() => Notify.show({ title: 'Saved', isFromMap: true })}>
          Toast over the map
        </Button>
      </Sample>
      <Sample name="undo bar">
        <Button
          testID="remove"
          onPress={() =>
            FlashNoticeWithButton.show({
              title: 'Removed',
              // The words are joined in the `sent` text, so it tells which callbacks ran and in
              // what order: undo followed by removal would read `undone removed`.
              backBtn: () => log('undone'),
              onRemove: () => log('removed'),
            })
          }
        >
          Remove
        </Button>
        <Button
          testID="inform"
          onPress={() => FlashNoticeWithButton.show({ title: 'Welcome back', onRemove: () => log('over') })}
        >
          Inform
        </Button>
        <Text testID="sent">{sent.join(' ')}</Text>
      </Sample>
      <OVModal {...DIALOGS[dialog]} isVisible={dialog !== ''} onBackdropPress={() => setDialog('')} />
    </Page>
  );
}
