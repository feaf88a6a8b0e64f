import { buildConfig } from '@/core/config/buildConfig'
import type { Translate } from '@/core/i18n/textKeys'
import { THEMES } from '@/themes/segments'

type HelpLine = { label: string; number: string }
type Contacts = { helpLines: HelpLine[]; email: string }

/** The contacts of each segment. The first help line is the main one. */
export const contactUsData = (t: Translate): Record<string, Contacts | undefined> =>
  Object.fromEntries(
    Object.values(THEMES).map((segment) => {
      const [within = '', abroad = '', email = ''] = buildConfig[`HELP_${segment}`].split(', ')
      const helpLines = [
        { label: t('kit.contact.withinCountry'), number: within },
        { label: t('kit.contact.fromAbroad'), number: abroad },
      ]
      return [segment, { helpLines, email }]
    }),
  )
