import styled from 'styled-components/native';

export const Wrapper = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: 24px;
`;

export const Backdrop = styled.Pressable`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  background-color: rgba(0, 0, 0, 0.5);
  cursor: auto;
  outline-width: 0;
`;

export const Box = styled.View`
  width: 100%;
  max-width: 320px;
  padding: 24px 24px 12px;
  border-radius: 12px;
  background-color: #ffffff;
  box-shadow: 0 8px 32px rgba(0, 0, 0, 0.24);
`;

export const Title = styled.Text`
  margin-bottom: 12px;
  font-size: 18px;
  font-weight: 500;
  line-height: 26px;
  color: #212121;
`;

export const Message = styled.Text`
  margin-bottom: 12px;
  font-size: 15px;
  line-height: 22px;
  color: #616161;
`;

export const ButtonRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: flex-end;
  margin-right: -12px;
`;

export const Press = styled.Pressable`
  min-width: 64px;
  padding: 12px;
  align-items: center;
`;

export const ButtonText = styled.Text<{ $style: 'default' | 'cancel' | 'destructive' }>`
  font-size: 15px;
  font-weight: 500;
  line-height: 20px;
  color: ${({ $style }) => ({ default: '#1e9fd2', cancel: '#757575', destructive: '#d32f2f' })[$style]};
`;
