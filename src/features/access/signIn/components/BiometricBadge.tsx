import { createElement } from 'react'
import { FingerprintIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { CHIP_SIZE } from '@/core/components/icons/sizes'
import { getBiometricIcon } from '@/core/device/biometricIcon'
import { useTheme } from '@/core/theme/theme'

/** An icon of the phone's biometric type on a white disc. */
export function BiometricBadge({ support = '', size = CHIP_SIZE.S }: { support?: string; size?: number }) {
  return (
    <Icon chip chipSize={size} size={size / 2} bgcolour="#fff" colour={useTheme().get('onPrimary')}>
      {createElement(getBiometricIcon(support) ?? FingerprintIcon)}
    </Icon>
  )
}
