import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Permission, Text } from '@/core/components'
import { Awaited } from '@/core/components/loaders/InTurn'
import { spacing } from '@/core/components/spacing/Spacer'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_BOOST_STACK } from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useRead } from '@/core/state/useRead'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { isActiveCasaAccount } from '@/features/products/shared/productUtilities'
import { EntryCard } from '../../shared/EntryCard'
import { fetchOzaBoostStatus } from '../state'
import '../texts'
import { useBoostConfig } from '../useBoostConfig'

const MAIN_CAMPAIGN_IMAGE_URL = 'oza/AE/mobile/oza-boost/entry-point/rocket.svg'
const ENTRY_POINT_VIEW_GROUP = 'oza/AE/mobile/oza-boost/entry-point/view-groups.svg'

/** Opens the savings groups from the home page. */
export const OzaBoostEntryPoint = ({ navigation }: { navigation: Navigate }) => (
  <Permission restrictKeys={[ActionKeys.OZA_BOOST_VIEW]}>
    <Entry onPress={() => navigation.navigate(ROUTE_BOOST_STACK)} />
  </Permission>
)

function Entry({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation()
  const { accountProducts } = useAccLoanDep()
  const { configResponse, maxInterestRate } = useBoostConfig()
  const { response, loading, error, retry } = useRead(fetchOzaBoostStatus, undefined, {
    skip: !isActiveCasaAccount(accountProducts),
  })
  useOnFocus(() => error && retry())
  const isConfigAwaited = useIsLoading(useAppSelector((state) => state.boost.dashboard.config))

  if (!response || !configResponse) return loading || (response && isConfigAwaited) ? <Awaited /> : null
  const variant = response.activeGroups
    ? 'codes.oza.boost.entryPoint.activeGroup'
    : 'codes.oza.boost.entryPoint.noActiveGroup'
  return (
    <View style={styles.room}>
      <EntryCard
        title={t(`${variant}.title`)}
        text={
          <>
            {t(`${variant}.message`, { maxInterestRate })}{' '}
            {!response.activeGroups && (
              <Text variant="caption2">{t('codes.oza.boost.entryPoint.noActiveGroup.ozaGroup')}</Text>
            )}
          </>
        }
        link={t(`${variant}.info`)}
        picture={
          <SegmentPicture path={response.activeGroups ? ENTRY_POINT_VIEW_GROUP : MAIN_CAMPAIGN_IMAGE_URL} height={88} />
        }
        onPress={onPress}
      />
    </View>
  )
}

const styles = StyleSheet.create({ room: { marginVertical: spacing.sm } })
