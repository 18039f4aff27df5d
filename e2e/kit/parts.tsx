/*
 * Gives the kit's pages a common frame: a scrolling page holds captioned samples, and a line sets
 * small parts side by side within a sample.
 */
import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';

/**
 * Other pages count on the padding of 16: they undo it with margins of -16 or subtract 32 from the
 * window's width, so change them together.
 */
export function Page({ children }: { children: ReactNode }) {
  return (
    <ScrollView style={{ flex: 1, backgroundColor: '#fff' }} contentContainerStyle={{ padding: 16, gap: 12 }}>
      {children}
    </ScrollView>
  );
}

export function Sample({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={{ gap: 4 }}>
      <Text style={{ fontSize: 11, color: '#8c8c8c' }}>{name}</Text>
      {children}
    </View>
  );
}

/**
 * Parts of different heights stand on a common bottom edge, and wrap when the row is full.
 */
export function Line({ children }: { children: ReactNode }) {
  return <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 8 }}>{children}</View>;
}
