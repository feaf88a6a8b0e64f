import { Image, StyleSheet, View } from 'react-native'
import { useTheme } from '@/core/theme/theme'

/** The end of a page in the brand's colour. */
export const OffersFooterWave = () => (
  <View style={styles.strip}>
    <Image
      source={require('../images/footer-wave.png')}
      resizeMode="stretch"
      tintColor={useTheme().get('primary')}
      style={styles.wave}
    />
  </View>
)

const styles = StyleSheet.create({
  strip: { width: '100%', height: 80, backgroundColor: '#ffffff' },
  wave: { width: '100%', height: '100%' },
})
