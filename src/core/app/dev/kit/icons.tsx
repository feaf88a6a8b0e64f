/*
 * Draws every export of the drawings module in a wrapping grid, so a new icon shows up without
 * being listed here.
 */
import { View } from 'react-native'
import * as drawings from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { Text } from '@/core/components/typography/Text'

export default function IconsSection() {
  // Each export is rendered as a component, so the module must export nothing else. Odd positions
  // get the chip: the first icon is plain, the second has it.
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
      {Object.entries(drawings).map(([name, Drawing], at) => (
        <View key={name} style={{ width: 72, alignItems: 'center', gap: 4 }}>
          <Icon chip={at % 2 === 1}>
            <Drawing />
          </Icon>
          <Text variant="paragraph6" align="center">
            {name.replace('Icon', '')}
          </Text>
        </View>
      ))}
    </View>
  )
}
