import { Icon } from '@/core/components'
import { InfoIcon, MoreIcon, ShieldIcon } from '@/core/components/icons/drawings'

const drawings = { info: InfoIcon, security: ShieldIcon, others: MoreIcon }
type Name = keyof typeof drawings

/** The links on the older pages of a deposit, a loan and a certificate. */
export const detailActions = (labelOf: (name: Name) => string) =>
  (['info', 'security', 'others'] as const).map((name) => {
    const Drawing = drawings[name]
    return {
      actionLabel: labelOf(name),
      icon: (
        <Icon>
          <Drawing />
        </Icon>
      ),
    }
  })
