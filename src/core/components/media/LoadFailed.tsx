import { StyleSheet, View } from 'react-native'
import { ErrorState } from '@/core/components/lists/Loaded'
import { GUTTER } from '@/core/components/scales'
import { Announcement } from '@/core/components/typography/Announcement'
import { translate } from '@/core/i18n/texts'
import { useTheme } from '@/core/theme/theme'

/** Covers the space of a document, a page or a map that couldn't be loaded. */
export const LoadFailed = (failure: { title?: string; onRetry: () => void }) => (
  <View
    role="alert"
    style={[StyleSheet.absoluteFill, { paddingHorizontal: GUTTER, backgroundColor: useTheme().get('background') }]}
  >
    <ErrorState {...failure} />
    <Announcement isNews>{failure.title ?? translate('kit.notLoaded')}</Announcement>
  </View>
)
