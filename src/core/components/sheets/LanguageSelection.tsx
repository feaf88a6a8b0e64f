import { useTranslation } from 'react-i18next'
import { Button } from '@/core/components/buttons/Button'
import { LanguageIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import type { LanguageCode } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { SlideUp, type SlideUpProps } from './SlideUp'

type LanguageChoice = { code: LanguageCode; label: string }

const languages = {
  en: { code: 'en', label: 'prelaunch.language.english' },
  ar: { code: 'ar', label: 'prelaunch.language.arabic' },
} as const

type Props = SlideUpProps & {
  onSave?: (language: LanguageChoice) => void
  /** Accepted; the sheet knows the current language. */
  activeLang?: string
}

/** Offers the other language. Its owner makes the change and hides the sheet. */
export function LanguageSelection({ onDismiss, onSave, activeLang: _activeLang, ...sheet }: Props) {
  const { t } = useTranslation()
  const english = useAppSelector((state) => state.app.setup.lang) === 'en'
  const { code, label } = english ? languages.ar : languages.en
  return (
    <SlideUp backdrop topbar animationType="fade" onDismiss={onDismiss} {...sheet}>
      <Spacer size="lg" />
      <Icon chip>
        <LanguageIcon />
      </Icon>
      <Spacer size="md" />
      <Text variant="heading5" role="heading">
        {t('prelaunch.language.choose')}
      </Text>
      <Spacer size="xxl" />
      <Button transparent onPress={onDismiss}>
        {t(english ? 'prelaunch.language.continueEnglish' : 'prelaunch.language.continueArabic')}
      </Button>
      <Spacer size="sm" />
      <Button primary onPress={() => onSave?.({ code, label: t(label) })}>
        {t(english ? 'prelaunch.language.switchToArabic' : 'prelaunch.language.switchToEnglish')}
      </Button>
      <Spacer size="lg" />
    </SlideUp>
  )
}
