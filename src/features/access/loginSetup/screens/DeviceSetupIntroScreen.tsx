import { useTranslation } from 'react-i18next'
import { ResultPage, SvgPasscodeIntro } from '@/core/components'
import '../texts'

type Props = { onContinue: () => void; onSkip: () => void }

/** Offers a passcode for the next sign-in. No journey shows it, as the bank signs nobody in by passcode. */
export default function DeviceSetupIntroScreen({ onContinue, onSkip }: Props) {
  const { t } = useTranslation()
  return (
    <ResultPage
      picture={<SvgPasscodeIntro />}
      title={t('deviceSetup.intro.title')}
      text={t('deviceSetup.intro.subTitle')}
      secondary={{
        label: t('lable.skip'),
        testID: 'skip-passcode',
        onPress: onSkip,
      }}
      action={{
        label: t('lable.continue'),
        testID: 'continue-passcode',
        onPress: onContinue,
      }}
    />
  )
}
