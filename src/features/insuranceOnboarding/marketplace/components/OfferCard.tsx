import { StyleSheet, View } from 'react-native'
import { Text, Touchable } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { Note, Panel, Picture, Spread } from '../../common/components/pieces'

/** An offer beside its picture. */
export function OfferCard({
  title,
  text,
  picture,
  onPress,
}: {
  title: string
  text: string
  picture: string
  onPress: () => void
}) {
  return (
    <Touchable role="button" onPress={onPress}>
      <Panel>
        <Spread>
          <View style={styles.words}>
            <Text variant="subtitle2">{title}</Text>
            <Note>{text}</Note>
          </View>
          <Picture path={picture} width={96} height={72} />
        </Spread>
      </Panel>
    </Touchable>
  )
}

const styles = StyleSheet.create({ words: { flex: 1, gap: spacing.xs } })
