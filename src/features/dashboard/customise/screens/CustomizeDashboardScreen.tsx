import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { AppHeader, Layout, Spacer, Text, Title, Widget } from '@/core/components'
import { GUTTER } from '@/core/components/scales'
import { useAppSelector } from '@/core/state/useAppSelector'
import { requestCustDashAll, updateCustDashPersonalized } from '../state'
import '../texts'

export default function CustomizeDashboardScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { initial, personalized } = useAppSelector((state) => state.dashboard.customize)
  return (
    <Layout.Base appbody={false} header={<AppHeader hideRight />}>
      <View style={{ paddingHorizontal: GUTTER }}>
        <Title.Underlined text={t('dashboard.customizeDashboard.title')} />
        <Text heighted grey>{`${t('dashboard.customizeDashboard.subTitle')} `}</Text>
        <Spacer size="lg" />
      </View>
      <Widget.CustomizeWidgets
        loading={initial.isLoading || personalized.isLoading}
        initial={initial}
        personalized={personalized}
        actions={{
          getWidgets: () => dispatch(requestCustDashAll()),
          updateWidgets: (widgets) => dispatch(updateCustDashPersonalized(widgets)),
        }}
      />
    </Layout.Base>
  )
}
