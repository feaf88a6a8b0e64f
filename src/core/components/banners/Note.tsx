import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

type Props = {
  mark: ReactNode
  title?: ReactNode
  titleVariant?: string
  text?: ReactNode
  textVariant?: string
  color?: string
  testID?: string
}

/** A remark on a tinted background: an icon with texts beside it. */
export const Note = ({
  mark,
  title,
  titleVariant = 'caption1',
  text,
  textVariant = 'paragraph5',
  color,
  testID,
}: Props) => (
  <View style={[styles.note, { backgroundColor: color ?? '#f6f6f6' }]} testID={testID}>
    {mark}
    <View style={styles.words}>
      {!!title && (
        <Text variant={titleVariant} testID={testID && `${testID}Title`}>
          {title}
        </Text>
      )}
      {!!text && (
        <Text variant={textVariant} testID={testID && `${testID}Text`}>
          {text}
        </Text>
      )}
    </View>
  </View>
)

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    paddingHorizontal: spacing.md,
    paddingVertical: 12,
    borderRadius: radius.md,
  },
  words: { flex: 1, gap: spacing.xs, alignSelf: 'center' },
})
