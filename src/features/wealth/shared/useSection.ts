import { useTranslation } from 'react-i18next'
import '@/core/journey/texts'

export type Words = (key: string, values?: Record<string, unknown>) => string

/** The texts of one section of `codes.wealthOnboarding`, by their short keys. */
export function useSection(section: string): Words {
  const { t } = useTranslation()
  return (key, values = {}) => t(`codes.wealthOnboarding.${section}.${key}`, values)
}
