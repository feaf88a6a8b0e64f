import type { Translate } from '@/core/i18n/textKeys'
import { type Segment, THEMES } from '@/themes/segments'

type HelpLine = { label: string; number: string }
type Contacts = { helpLines: HelpLine[]; email: string }

/** A help line's numbers end alike from within the country and from abroad. */
const lines: Record<Segment, { ending: string; email: string }> = {
  [THEMES.CONVENTIONAL]: { ending: '0100', email: 'help@velmora.example' },
  [THEMES.CONVENTIONALGOLD]: { ending: '0110', email: 'gold@velmora.example' },
  [THEMES.CONVENTIONALPRIVATE]: { ending: '0120', email: 'private@velmora.example' },
  [THEMES.ISLAMIC]: { ending: '0130', email: 'islamic@velmora.example' },
  [THEMES.ISLAMICGOLD]: { ending: '0140', email: 'islamic.gold@velmora.example' },
  [THEMES.ISLAMICPRIVATE]: { ending: '0150', email: 'islamic.private@velmora.example' },
  [THEMES.OZA]: { ending: '0160', email: 'help@oza.example' },
  [THEMES.OZA_BUDGET]: { ending: '0160', email: 'help@oza.example' },
  [THEMES.OZA_SIMPLE]: { ending: '0160', email: 'help@oza.example' },
  [THEMES.OZA_PIM]: { ending: '0170', email: 'pim@oza.example' },
}

/** How each segment reaches the bank. The first help line is the one to call. */
export const contactUsData = (t: Translate): Record<string, Contacts | undefined> =>
  Object.fromEntries(
    Object.entries(lines).map(([segment, { ending, email }]) => [
      segment,
      {
        helpLines: [
          { label: t('kit.contact.withinCountry'), number: `04 000 ${ending}` },
          { label: t('kit.contact.fromAbroad'), number: `+971 4 000 ${ending}` },
        ],
        email,
      },
    ]),
  )
