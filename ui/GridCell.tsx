import type { ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  /** Width in percent of the parent */
  size?: number;
  children?: ReactNode;
}

export function GridCell({ size = 100, children }: Props) {
  return <View style={{ width: `${size}%`, padding: 8 }}>{children}</View>;
}
