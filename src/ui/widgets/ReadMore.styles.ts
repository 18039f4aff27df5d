import styled from 'styled-components/native';

export const Wrapper = styled.View<{ $paddingBottom: number; $marginBottom: number }>`
  padding-bottom: ${({ $paddingBottom }) => $paddingBottom}px;
  margin-bottom: ${({ $marginBottom }) => $marginBottom}px;
`;

export const ChildrenBox = styled.View<{ $maxHeight: number | undefined }>`
  ${({ $maxHeight }) => $maxHeight !== undefined && `max-height: ${$maxHeight}px;`}
  overflow: hidden;
`;
