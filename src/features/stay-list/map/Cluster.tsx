import { Circle, Count } from './Cluster.styles';

/** Stands for several pins that would cover each other. */
export function Cluster({ children }: { children: string }) {
  return (
    <Circle>
      <Count>{children}</Count>
    </Circle>
  );
}
