import { useTranslation } from 'react-i18next'
import { ListRow } from '@/core/components'
import { BankIcon } from '@/core/components/icons/drawings'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ROUTE_BRANCH_LIST_OVERVIEW, type ROUTE_REQUEST_SERVICE_SUCCESS_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { backToHelp } from '../../help/backToHelp'

type Props = ScreenProps<typeof ROUTE_REQUEST_SERVICE_SUCCESS_SCREEN>

export default function RequestServiceSuccessScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  return (
    <ReceiptPage
      title={t('global.contactForm.success.heading')}
      text={t('global.contactForm.requestService.successScreen.desc')}
      reference={route.params.referenceNo}
      doneLabel={t('global.contactForm.backToHelpScreen')}
      onDone={backToHelp}
    >
      <ListRow
        icon={<BankIcon />}
        title={t('global.selectbranch')}
        onPress={() => navigation.navigate(ROUTE_BRANCH_LIST_OVERVIEW)}
      />
    </ReceiptPage>
  )
}
