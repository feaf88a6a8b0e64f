import { useTranslation } from 'react-i18next'
import { ResultPage, SvgPasscodeIntro } from '@/core/components'
import { ROUTE_ENABLE_FACE, ROUTE_PASSCODE_SELECT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

/** Ends the sign-in by mobile number and offers a passcode for this phone. */
export default function DeviceSetupIntroScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  return (
    <ResultPage
      picture={<SvgPasscodeIntro />}
      title={t('deviceSetup.intro.title')}
      text={t('deviceSetup.intro.subTitle')}
      secondary={{
        label: t('lable.skip'),
        testID: 'skip-passcode',
        onPress: () => navigation.navigate(ROUTE_ENABLE_FACE),
      }}
      action={{
        label: t('lable.continue'),
        testID: 'continue-passcode',
        onPress: () => navigation.navigate(ROUTE_PASSCODE_SELECT),
      }}
    />
  )
}
