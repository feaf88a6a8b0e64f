import { useTranslation } from 'react-i18next'
import { Button, Spacer, Text } from '@/core/components'
import { Heading } from '@/core/components/titles/Heading'
import { ROUTE_CASA_ONBOARDING_CAROUSAL, ROUTE_LOGIN_SETUP_USERNAME } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isOzaApp } from '@/core/utils/segments'
import { GroundPage } from '../../shared/GroundPage'
import { PreLoginHeader } from '../components/PreLoginHeader'
import { useApplyNow } from '../useApplyNow'

/** Comes after the choice of language: customers sign in, others open an account. */
export default function UserTypeScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { applyDigitally, reportApplyNow } = useApplyNow(navigation)

  const applyNow = () => {
    if (isOzaApp()) return applyDigitally()
    reportApplyNow()
    navigation.navigate(ROUTE_CASA_ONBOARDING_CAROUSAL)
  }

  return (
    <GroundPage
      header={<PreLoginHeader />}
      footer={
        <>
          <Button onPress={() => navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME)}>{t('prelaunch.loginMessage')}</Button>
          <Spacer size="md" />
          <Button transparent onPress={applyNow}>
            {t('prelaunch.newuser')}
          </Button>
        </>
      }
    >
      <Spacer size="xxl" />
      <Heading variant="heading3">{t('prelaunch.intro')}</Heading>
      <Spacer size="md" />
      <Text variant="paragraph3" grey heighted>
        {t('prelaunch.description')}
      </Text>
    </GroundPage>
  )
}
