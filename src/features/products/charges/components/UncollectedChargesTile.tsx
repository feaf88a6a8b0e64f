import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CTAItem, Icon, ShadowType, Spacer } from '@/core/components'
import { BillIcon, ChevronForwardIcon, RefreshIcon } from '@/core/components/icons/drawings'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { ROUTE_DASH_UNCOLLECTED_CHARGES } from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import type { UncollectedCharges } from '../../types'
import { useUncollectedCharges } from '../useUncollectedCharges'
import '../../accounts/texts'

export type ChargesData = UncollectedCharges & { currency?: string }

type Props = { navigation: Navigate; product?: { currency?: string } }

/** Tells that charges wait on the account; nothing when none do. */
export function UncollectedChargesTile({ navigation, product }: Props) {
  const { t } = useTranslation()
  const [charges, setCharges] = useState<ChargesData>()
  const [hasFailed, setFailed] = useState(false)
  const { fetchUncollectedCharges, uncollectedChargesError, uncollectedChargesLoading } = useUncollectedCharges(
    ({ receivableAmount = 0, dueTrackDetailsList }) => {
      if (receivableAmount > 0) setCharges({ currency: product?.currency ?? '', receivableAmount, dueTrackDetailsList })
    },
    () => setFailed(true),
  )
  useOnOpen(fetchUncollectedCharges)

  const text = (key: string) => t(`products.accountDetails.uncollectedCharges.${key}`)
  if (hasFailed && uncollectedChargesLoading) return null
  if (!charges && !Object.keys(uncollectedChargesError).length) return null
  const ending = charges ? '' : 'Error'
  return (
    <View>
      <CTAItem
        shadow={ShadowType.Spread}
        icon={<Icon chip>{charges ? <BillIcon /> : <RefreshIcon />}</Icon>}
        text={text(`viewDockerTitle${ending}`)}
        subText={text(`viewDockerSubTitle${ending}`)}
        right={
          charges && (
            <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
              <ChevronForwardIcon />
            </Icon>
          )
        }
        onSelect={
          charges
            ? () => navigation.navigate(ROUTE_DASH_UNCOLLECTED_CHARGES, { data: charges })
            : fetchUncollectedCharges
        }
      />
      <Spacer size="lg" />
    </View>
  )
}
