import { StyleSheet, View } from 'react-native'
import { radius } from '@/core/components/scales'
import { Text } from '@/core/components/typography/Text'
import { inkOf } from '@/core/theme/readableOn'
import { makeStyles } from '@/core/theme/theme'

/** A short label in an outline of the segment's colour. */
export function OutlinedPill({ text = '' }: { text?: string }) {
  const styles = useStyles()
  return (
    <View style={styles.pill}>
      <Text variant="paragraph6" style={styles.text}>
        {text}
      </Text>
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    pill: {
      minWidth: 40,
      marginTop: 10,
      paddingHorizontal: 6,
      alignItems: 'center',
      alignSelf: 'flex-start',
      borderWidth: 1,
      borderRadius: radius.md,
      borderColor: theme.get('action'),
    },
    text: { color: inkOf(theme, 'action') },
  }),
)
