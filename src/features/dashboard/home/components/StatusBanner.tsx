import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StatusBannerCard } from '@/core/components'
import { type FreeRoute, useNavigation } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import { testProps } from '@/core/utils/testProps'
import type { KycStatus } from '@/features/customerStatus/state'
import type { getEfrTitleConfig } from '../bannerConfigs'

type Props = { status: KycStatus; testID: string; configOf: typeof getEfrTitleConfig; opens: FreeRoute }

/** Says what is due, and opens the journey for it. After it was closed, it stays hidden until the next visit. */
export function StatusBanner({ status, testID, configOf, opens }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const navigation = useNavigation()
  const [visible, setVisible] = useState(true)
  if (!visible) return null
  return (
    <StatusBannerCard
      testProps={testProps(testID)}
      config={configOf(status.category, theme, t)}
      onClose={() => setVisible(false)}
      onSelect={() => navigation.navigate(opens)}
    />
  )
}
