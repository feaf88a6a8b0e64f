import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { SegmentLogo } from '@/core/components/logos/SegmentLogo'
import { useTheme } from '@/core/theme/theme'

/** Represents the bank itself: the logo of the customer's segment on a chip. */
export function BankLogoChip({ bgcolour }: { bgcolour?: string }) {
  const theme = useTheme()
  return (
    <Icon chip size={ICON_SIZE.L} bgcolour={bgcolour ?? theme.get('action.50')}>
      <SegmentLogo logoStyle={{ width: 24, height: 24 }} />
    </Icon>
  )
}
