import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ScreenProps } from '@/core/navigation/screenProps'

/** Opens on top of the failed step, which keeps its input for another try. */
export default function InsuranceErrorScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  return (
    <ResultPage
      variant="warning"
      title={t('errors.somethingSeemsWrong')}
      text={t('errors.thisCouldBeBecause')}
      action={{ label: t('common.tryAgain'), onPress: () => navigation.goBack() }}
      secondary={{ label: t('global.backToDashBoard'), onPress: backToDashboard }}
    />
  )
}
