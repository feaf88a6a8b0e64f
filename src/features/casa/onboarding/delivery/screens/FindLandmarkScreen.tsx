import { useTranslation } from 'react-i18next'
import { PlaceSearchPage } from '@/core/maps/PlaceSearchPage'
import { ROUTE_CASA_ONBOARDING_FIND_LANDMARK } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isOzaApp } from '@/core/utils/segments'

export default function FindLandmarkScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_ONBOARDING_FIND_LANDMARK>) {
  const { t } = useTranslation()
  const { title, onLandMarkSelected } = route.params
  return (
    <PlaceSearchPage
      title={title}
      progress={0.7}
      intro={t('codes.casa.common.searchTextHeader')}
      label={t('codes.casa.common.searchText')}
      ownTextLabel={isOzaApp() ? t('codes.casa.common.save') : undefined}
      onSelect={(landmark) => {
        onLandMarkSelected?.(landmark)
        navigation.goBack()
      }}
    />
  )
}
