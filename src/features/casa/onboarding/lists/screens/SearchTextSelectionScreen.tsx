import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { SearchField } from '@/core/lists/SearchField'
import { ROUTE_CASA_ONBOARDING_SELECTION_API } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

/** Returns the input, whether the customer presses Done or Back. */
export default function SearchTextSelectionScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_ONBOARDING_SELECTION_API>) {
  const { t } = useTranslation()
  const { title, searchRequired = true, dataType, onItemTypeSelected } = route.params
  const [text, setText] = useState('')
  const end = () => {
    onItemTypeSelected?.(text, dataType)
    navigation.goBack()
  }
  return (
    <Page title={title} onBack={end} action={{ label: t('common.done'), onPress: end }}>
      {searchRequired && (
        <SearchField label={t('common.search')} value={text} onChangeText={setText} onSubmitEditing={end} />
      )}
    </Page>
  )
}
