import { StyleSheet, View } from 'react-native'
import { radius } from '@/core/components/scales'
import { makeStyles } from '@/core/theme/theme'

/** A small picture of a bank card in the segment's colour. */
export function CardPicture() {
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <View style={styles.chip} />
      <View style={styles.name} />
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: {
      width: 56,
      height: 36,
      borderRadius: radius.xs,
      padding: 6,
      justifyContent: 'space-between',
      backgroundColor: theme.get('primary'),
    },
    chip: { width: 9, height: 7, borderRadius: 2, backgroundColor: '#ffffffcc' },
    name: { width: 24, height: 3, borderRadius: 2, backgroundColor: '#ffffffcc' },
  }),
)
