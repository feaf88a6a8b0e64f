import { StyleSheet, View } from 'react-native'
import { Bone, Skeleton } from './Skeleton'

/** Placeholder rows with a picture, a text and a value. */
export const ListLoaderGeneric = ({ count = 3 }: { count?: number }) =>
  Array.from({ length: count }, (_, at) => (
    <Skeleton key={at} containerStyle={styles.row}>
      <Bone style={styles.picture} />
      <View style={styles.texts}>
        <Bone style={styles.title} />
        <Bone style={styles.line} />
      </View>
      <Bone style={styles.value} />
    </Skeleton>
  ))

const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: 90,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    paddingEnd: 20,
  },
  picture: { width: 50, height: 50, borderRadius: 25, marginEnd: 20 },
  texts: { gap: 10 },
  title: { width: 100, height: 10 },
  line: { width: 30, height: 10 },
  value: { width: 20, height: 15, marginStart: 'auto' },
})
