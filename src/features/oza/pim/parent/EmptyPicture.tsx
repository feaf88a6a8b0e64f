import { StyleSheet, View } from 'react-native'
import { LottieUrlView, useUserSegment } from '@/core/components'
import { pictureUrl } from '@/core/utils/pictureUrl'

/** The animation over a list that has nothing in it yet. */
export function EmptyPicture({ of }: { of: 'noChallenges' | 'noGoals' }) {
  const url = pictureUrl(`oza/AE/mobile/pim/parent/${of}/${useUserSegment().userSegments}/landing.json`)
  return (
    <View aria-hidden style={styles.room}>
      <LottieUrlView url={url} loop={false} loader={null} style={styles.room} />
    </View>
  )
}

const styles = StyleSheet.create({ room: { width: 140, height: 140 } })
