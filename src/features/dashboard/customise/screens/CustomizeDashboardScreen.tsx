import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { AppHeader, ErrorState, Layout, Spacer, Text, Widget } from '@/core/components'
import { GUTTER } from '@/core/components/scales'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { requestCustDashAll, updateCustDashPersonalized } from '../state'

export default function CustomizeDashboardScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { initial, personalized } = useAppSelector((state) => state.dashboard.customize)
  const getWidgets = () => dispatch(requestCustDashAll())
  // After a lost order, the refetched list shows what the bank has stored.
  const { send } = useOrder(updateCustDashPersonalized, { onLost: getWidgets })
  const hasFailed = Boolean(initial.error)
  return (
    <Layout.Base appbody={false} header={<AppHeader hideRight headerText={t('dashboard.customizeDashboard.title')} />}>
      <View style={{ paddingHorizontal: GUTTER }}>
        <Text grey>{t('dashboard.customizeDashboard.subTitle')}</Text>
        <Spacer size="lg" />
        {hasFailed && <ErrorState onRetry={getWidgets} />}
      </View>
      {/* Hidden instead of unmounted after a failure, because it fetches the lists on mount. */}
      <View style={{ flex: 1, display: hasFailed ? 'none' : 'flex' }}>
        <Widget.CustomizeWidgets
          loading={initial.isLoading || personalized.isLoading}
          initial={initial}
          personalized={personalized}
          labelOf={(title) => t(`dashboard.customizeDashboard.widgets.${title}`, { defaultValue: title })}
          actions={{ getWidgets, updateWidgets: send }}
        />
      </View>
    </Layout.Base>
  )
}
