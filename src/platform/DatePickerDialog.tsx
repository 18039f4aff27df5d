import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

type DatePickerDialogProps = {
  title: string;
  confirmText: string;
  cancelText: string;
  onConfirm: () => void;
  onCancel: () => void;
  children: ReactNode;
};

/** What stands around a date wheel or date box, on devices that have no date dialog of their own. */
export function DatePickerDialog({
  title,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
  children,
}: DatePickerDialogProps) {
  return (
    <View style={styles.screen}>
      <Pressable testID="date-picker-overlay" style={styles.overlay} onPress={onCancel} />
      <View style={styles.dialog}>
        <Text style={styles.title}>{title}</Text>
        {children}
        <View style={styles.buttons}>
          <Pressable testID="date-picker-cancel" role="button" onPress={onCancel}>
            <Text style={styles.button}>{cancelText}</Text>
          </Pressable>
          <Pressable testID="date-picker-confirm" role="button" onPress={onConfirm}>
            <Text style={styles.button}>{confirmText}</Text>
          </Pressable>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  dialog: { width: '90%', maxWidth: 360, padding: 16, borderRadius: 8, backgroundColor: '#ffffff' },
  title: { marginBottom: 16, fontSize: 16, fontWeight: '500', textAlign: 'center', color: '#262626' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 24, marginTop: 16 },
  button: { padding: 8, fontSize: 16, color: '#1e9fd2' },
});
