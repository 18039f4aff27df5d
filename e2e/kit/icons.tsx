/*
 * Lays out the icon glyphs by font and the colour scales by name, with a few hard icon cases
 * between them. Both lists are read from the generated glyph maps and the tokens, so a new glyph
 * or colour shows up here without an edit.
 */
import { Text, View } from 'react-native';

import { glyphMaps } from '@/ui/icons/glyphMaps.generated';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Line, Page, Sample } from './parts';

/**
 * The middle sample asks for names and a font that the maps should not have; adding a glyph called
 * `no-such-icon` would spoil it. Swatches are keyed by their colour value, so the values within
 * one scale need to differ.
 */
export function Icons() {
  return (
    <Page>
      {Object.entries(glyphMaps).map(([type, glyphs]) => (
        <Sample key={type} name={type}>
          <Line>
            {Object.keys(glyphs).map((name) => (
              <View key={name} style={{ width: 62, alignItems: 'center' }}>
                <Icon type={type} name={name} size={24} color="#595959" gapWidth={0} />
                <Text style={{ fontSize: 8 }}>{name}</Text>
              </View>
            ))}
          </Line>
        </Sample>
      ))}
      <Sample name="fallback, missing, style before inputs">
        <Line>
          <Icon type="facility" name="no-such-icon" fallbackIcon="star" color="#1e9fd2" size={24} />
          <Icon name="no-such-icon" size={24} />
          <Icon type="no-such-font" name="bell" style={{ fontSize: 32, color: 'red' }} />
        </Line>
      </Sample>
      {Object.entries(colors).map(([name, scale]) => (
        <Sample key={name} name={name}>
          <View style={{ flexDirection: 'row' }}>
            {Object.values(scale).map((color) => (
              <View key={color} style={{ flex: 1, height: 24, backgroundColor: color }} />
            ))}
          </View>
        </Sample>
      ))}
    </Page>
  );
}
