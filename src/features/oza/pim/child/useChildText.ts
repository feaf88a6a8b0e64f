import { useTranslation } from 'react-i18next'
import './texts'

/** The texts of one section of the child's app. */
export function useChildText(section: string) {
  const { t } = useTranslation()
  return (key: string, values: Record<string, unknown> = {}) => t(`codes.oza.pim.child.${section}.${key}`, values)
}
