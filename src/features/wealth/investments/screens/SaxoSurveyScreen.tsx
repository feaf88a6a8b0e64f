import { useTranslation } from 'react-i18next'
import { ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrder } from '@/core/state/useOrder'
import { SaxoSurvey } from '../components/SaxoSurvey'
import { survey } from '../state'

export default function SaxoSurveyScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const account = {
    btnText: t('products.investmentDetails.survey.seeAccount'),
    navTo: ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD,
  } as const
  const { send, waiting } = useOrder(survey, {
    errorSection: 'globalStocks',
    lost: account,
    onSuccess: () =>
      showMessage(navigation, {
        variant: 'success',
        heading: t('products.investmentDetails.survey.opened'),
        subHeading: t('products.investmentDetails.survey.openedText'),
        ...account,
      }),
  })
  return <SaxoSurvey onSubmit={(answers) => send({ answers })} waiting={waiting} />
}
