import { StyleSheet, View } from 'react-native'
import { OutlinedCard, Text, Touchable } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { Picture, Spread } from '../../shared/components/pieces'

/** An offer beside its picture. */
export function OfferCard({
  title,
  text,
  link,
  picture,
  onPress,
}: {
  title: string
  text: string
  /** What pressing the card does. */
  link?: string
  picture: string
  onPress: () => void
}) {
  const theme = useTheme()
  return (
    <Touchable role="button" onPress={onPress}>
      <OutlinedCard>
        <Spread>
          <View style={styles.words}>
            <Text variant="subtitle2">{title}</Text>
            <Text grey variant="paragraph5">
              {text}
            </Text>
            {!!link && (
              <Text variant="subtitle3" color={inkOf(theme, 'action')}>
                {link}
              </Text>
            )}
          </View>
          <Picture path={picture} width={96} height={72} fills />
        </Spread>
      </OutlinedCard>
    </Touchable>
  )
}

const styles = StyleSheet.create({ words: { flex: 1, gap: spacing.xs } })
