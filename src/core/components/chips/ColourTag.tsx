import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { inkOn, tintOf } from '@/core/theme/readableOn'
import { toRgba } from '@/core/utils/toRgba'

/** A rounded tag in the tints of one colour. */
export function ColourTag({ text = '-', tagColor = '#f7971c' }: { text?: string; tagColor?: string }) {
  return (
    <View style={[styles.tag, { borderColor: toRgba(tagColor, 0.9), backgroundColor: toRgba(tagColor, 0.1) }]}>
      <Text wrap variant="body4" color={inkOn(tintOf(tagColor), tagColor)}>
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    justifyContent: 'center',
    minWidth: 40,
    minHeight: 5,
    paddingHorizontal: 15,
    paddingVertical: spacing.xxs,
    borderWidth: 1,
    borderRadius: 15,
  },
})
