import { useTranslation } from 'react-i18next'
import { LanguageIcon } from '@/core/components/icons/drawings'
import type { LanguageCode } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { Sheet } from './Sheet'
import { type SlideUpProps } from './SlideUp'

type LanguageChoice = { code: LanguageCode; label: string }

const languages = {
  en: { code: 'en', label: 'prelaunch.language.english' },
  ar: { code: 'ar', label: 'prelaunch.language.arabic' },
} as const

type Props = SlideUpProps & {
  onSave?: (language: LanguageChoice) => void
  /** Ignored: the sheet reads the current language from the state. */
  activeLang?: string
}

/** Offers the other language. The caller changes it and hides the sheet. */
export function LanguageSelection({ onDismiss, onSave, activeLang: _activeLang, ...sheet }: Props) {
  const { t } = useTranslation()
  const english = useAppSelector((state) => state.app.setup.lang) === 'en'
  const { code, label } = english ? languages.ar : languages.en
  return (
    <Sheet
      onDismiss={onDismiss}
      {...sheet}
      icon={<LanguageIcon />}
      title={t('prelaunch.language.choose')}
      secondary={{
        label: t(english ? 'prelaunch.language.continueEnglish' : 'prelaunch.language.continueArabic'),
        onPress: onDismiss,
      }}
      action={{
        label: t(english ? 'prelaunch.language.switchToArabic' : 'prelaunch.language.switchToEnglish'),
        onPress: () => onSave?.({ code, label: t(label) }),
      }}
    />
  )
}
