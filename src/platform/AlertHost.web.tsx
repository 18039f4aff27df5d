import { useEffect, useSyncExternalStore } from 'react';
import { Modal } from 'react-native';

import { Backdrop, Box, ButtonRow, ButtonText, Message, Press, Title, Wrapper } from './AlertHost.styles';
import { addBackKeyListener } from './backKey.web';
import type { AlertButton } from './showAlert';
import { alertQueue } from './showAlert.web';

export const AlertHost: typeof import('./AlertHost').AlertHost = () => {
  const alert = useSyncExternalStore(alertQueue.subscribe, alertQueue.get, alertQueue.get)[0];

  const dismiss = () => {
    if (!alert?.options.cancelable) return;
    alertQueue.close(alert.id);
    alert.options.onDismiss?.();
  };
  const press = (button: AlertButton) => {
    if (alert) alertQueue.close(alert.id);
    button.onPress?.();
  };

  useEffect(() => {
    if (!alert) return undefined;
    return addBackKeyListener(() => {
      if (alert.options.cancelable) {
        alertQueue.close(alert.id);
        alert.options.onDismiss?.();
      }
      return true;
    });
  }, [alert]);

  if (!alert) return null;
  // A modal opened later lies above an earlier one: each alert gets a modal of its own.
  return (
    <Modal key={alert.id} transparent visible animationType="fade" onRequestClose={dismiss}>
      <Wrapper>
        <Backdrop onPress={dismiss} tabIndex={-1} />
        <Box testID="alert" role="alertdialog" aria-label={alert.title || alert.message}>
          {alert.title !== '' && <Title testID="alert-title">{alert.title}</Title>}
          {alert.message !== undefined && alert.message !== '' && (
            <Message testID="alert-message">{alert.message}</Message>
          )}
          <ButtonRow>
            {alert.buttons.map((button, index) => (
              <Press key={index} testID={`alert-button-${index}`} role="button" onPress={() => press(button)}>
                <ButtonText $style={button.style ?? 'default'}>{button.text ?? 'OK'}</ButtonText>
              </Press>
            ))}
          </ButtonRow>
        </Box>
      </Wrapper>
    </Modal>
  );
};
