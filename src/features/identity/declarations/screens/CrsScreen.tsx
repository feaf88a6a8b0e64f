import { useTranslation } from 'react-i18next'
import { ROUTE_CHOOSE_DECLARATION, ROUTE_CRS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrder } from '@/core/state/useOrder'
import { CrsDeclarationPage } from '../components/CrsDeclarationPage'
import { saveCrsDeclaration } from '../state'

export default function CrsScreen({ navigation, route }: ScreenProps<typeof ROUTE_CRS>) {
  const { t } = useTranslation()
  const { send, waiting } = useOrder(saveCrsDeclaration, {
    onSuccess: () =>
      showMessage(navigation, {
        variant: 'success',
        heading: t('declaration.crs.saved'),
        btnText: t('common.done'),
        navTo: ROUTE_CHOOSE_DECLARATION,
      }),
    lost: { navTo: ROUTE_CHOOSE_DECLARATION, btnText: t('declaration.pageTitle') },
  })
  return (
    <CrsDeclarationPage
      saved={route.params.saved}
      label={t('declaration.crs.labels.saveChanges')}
      loading={waiting}
      onSubmit={send}
      secondary={{ label: t('common.cancel'), onPress: navigation.goBack }}
    />
  )
}
