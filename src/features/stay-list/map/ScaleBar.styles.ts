/*
 * Lines and small text placed absolutely from the left and bottom edges, so that a scale bar can
 * be put together from coordinates alone.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

const LINE_SIZE = 1;
const LINE_COLOR = 'rgba(10, 10, 10, 1)';
/**
 * Exported because the scale bar lowers its bottom ticks by this same height, which makes them end
 * at the line.
 */
export const LIMIT_SIZE = 5;

type Place = { $left: number; $bottom: number };

export const HorizontalLine = styled.View<Place & { $length: number }>`
  position: absolute;
  bottom: ${({ $bottom }) => $bottom}px;
  left: ${({ $left }) => $left}px;
  width: ${({ $length }) => $length}px;
  height: ${LINE_SIZE}px;
  background-color: ${LINE_COLOR};
`;

export const VerticalLine = styled.View<Place>`
  position: absolute;
  bottom: ${({ $bottom }) => $bottom}px;
  left: ${({ $left }) => $left}px;
  width: ${LINE_SIZE}px;
  height: ${LIMIT_SIZE}px;
  background-color: ${LINE_COLOR};
`;

export const ScaleText = styled.Text<Place>`
  position: absolute;
  bottom: ${({ $bottom }) => $bottom}px;
  left: ${({ $left }) => $left}px;
  font-size: 10px;
  color: ${colors.neutral[9]};
`;
