import styled, { css } from 'styled-components/native';

/** Of a row's label and its value. */
export const basicTextStyle = css`
  font-size: 14px;
  font-weight: 400;
  line-height: 20px;
`;

export const FlexRow = styled.View`
  flex-direction: row;
  justify-content: space-between;
  padding: 16px 0;
`;

/** The label, which gives way to the amount. */
export const FlexItem = styled.Text`
  flex: 1;
  ${basicTextStyle}
`;

export const FlexColumn = styled.View`
  flex: 1;
`;
