import { useSyncExternalStore } from 'react';
import { Modal } from 'react-native';

import { Backdrop, Box, ButtonRow, ButtonText, Message, Press, Title, Wrapper } from './AlertHost.styles';
import type { AlertButton } from './showAlert';
import { alertQueue, type OpenAlert } from './showAlert.web';

function dismiss(alert: OpenAlert): void {
  if (!alert.options.cancelable) return;
  alertQueue.close(alert.id);
  alert.options.onDismiss?.();
}

function press(alert: OpenAlert, button: AlertButton): void {
  alertQueue.close(alert.id);
  button.onPress?.();
}

export const AlertHost: typeof import('./AlertHost').AlertHost = () => {
  const alert = useSyncExternalStore(alertQueue.subscribe, alertQueue.get, alertQueue.get)[0];

  if (!alert) return null;
  // A modal opened later lies above an earlier one: each alert gets a modal of its own.
  return (
    <Modal key={alert.id} transparent visible animationType="fade" onRequestClose={() => dismiss(alert)}>
      <Wrapper>
        <Backdrop onPress={() => dismiss(alert)} tabIndex={-1} />
        <Box testID="alert" role="alertdialog" aria-label={alert.title || alert.message}>
          {alert.title !== '' && <Title testID="alert-title">{alert.title}</Title>}
          {alert.message !== undefined && alert.message !== '' && (
            <Message testID="alert-message">{alert.message}</Message>
          )}
          <ButtonRow>
            {alert.buttons.map((button, index) => (
              <Press key={index} testID={`alert-button-${index}`} role="button" onPress={() => press(alert, button)}>
                <ButtonText $style={button.style ?? 'default'}>{button.text ?? 'OK'}</ButtonText>
              </Press>
            ))}
          </ButtonRow>
        </Box>
      </Wrapper>
    </Modal>
  );
};
