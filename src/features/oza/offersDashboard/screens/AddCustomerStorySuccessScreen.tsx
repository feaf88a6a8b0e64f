import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Layout, StatusBadge, StickyFooterButtons, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { goToTopOfStack } from '@/core/navigation/navigationService'
import { clearSubmitCustomerStory } from '../state'

/** Thanks the customer for a story. */
export default function AddCustomerStorySuccessScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const text = (key: string) => t(`codes.oza.dashboard.customerStories.addNew.success.${key}`)
  const finish = () => {
    dispatch(clearSubmitCustomerStory())
    goToTopOfStack()
  }
  return (
    <Layout.Base footer={<StickyFooterButtons buttonLabel={text('bottomCta')} onClick={finish} />}>
      <View style={styles.middle}>
        <StatusBadge size="lg" variant="success" />
        <Text variant="heading4" align="center" role="heading">
          {text('title')}
        </Text>
        <Text variant="paragraph3" align="center" grey heighted>
          {text('message')}
        </Text>
      </View>
    </Layout.Base>
  )
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
})
