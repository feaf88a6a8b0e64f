import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FullBleedContainer } from '@/core/components/messages/FullBleedContainer'
import { GUTTER } from '@/core/components/scales'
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

/** A remark on a band from edge to edge: a sign, and words beside it. */
export const Note = ({
  mark,
  title,
  titleVariant = 'caption1',
  text,
  textVariant = 'paragraph5',
  color,
  testID,
}: Props) => (
  <FullBleedContainer color={color}>
    <View style={styles.row} testID={testID}>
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
  </FullBleedContainer>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.md, padding: GUTTER },
  words: { flex: 1, gap: spacing.xs, alignSelf: 'center' },
})
