/*
 * Shows a tile that has two roles, depending on what useUncollectedCharges returns. With a
 * positive amount it opens the charges page and passes the loaded data along; after a failed
 * request it offers to fetch again. Until one of these holds, nothing is drawn.
 */
import { View } from 'react-native'
import { CTAItem, Icon, ShadowType, Spacer } from '@/core/components'
import { BillIcon, ChevronForwardIcon, RefreshIcon } from '@/core/components/icons/drawings'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_DASH_UNCOLLECTED_CHARGES } from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import type { UncollectedCharges } from '../../shared/types'
import { useUncollectedCharges } from '../useUncollectedCharges'

/**
 * What the tile passes to the charges page, so that page gets the amount together with its
 * currency.
 */
export type ChargesData = UncollectedCharges & { currency?: string }

type Props = { navigation: Navigate; product?: { accountNumber?: string; branch?: string; currency?: string } }

/** Links to an account's uncollected charges. Renders nothing if there are none. */
export function UncollectedChargesTile({ navigation, product }: Props) {
  const text = useTexts('products.accountDetails.uncollectedCharges')
  const { uncollectedChargesInfo, uncollectedChargesError, fetchUncollectedCharges } = useUncollectedCharges(product)
  // The amount defaults to 0, so charges that haven't loaded are treated like having none.
  const { receivableAmount = 0, dueTrackDetailsList } = uncollectedChargesInfo ?? {}
  // Its presence decides the icon, the texts and the action below. Charges win over an error if
  // both are there.
  const screenData =
    receivableAmount > 0 ? { currency: product?.currency ?? '', receivableAmount, dueTrackDetailsList } : undefined

  if (!screenData && !uncollectedChargesError) return null
  // Completes the text keys: 'viewDockerTitle' becomes 'viewDockerTitleError' when the request
  // failed.
  const ending = screenData ? '' : 'Error'
  return (
    <View>
      <CTAItem
        shadow={ShadowType.Spread}
        icon={<Icon chip>{screenData ? <BillIcon /> : <RefreshIcon />}</Icon>}
        text={text(`viewDockerTitle${ending}`)}
        subText={text(`viewDockerSubTitle${ending}`)}
        right={
          screenData && (
            <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
              <ChevronForwardIcon />
            </Icon>
          )
        }
        onSelect={
          screenData
            ? () => navigation.navigate(ROUTE_DASH_UNCOLLECTED_CHARGES, { data: screenData })
            : fetchUncollectedCharges
        }
      />
      <Spacer size="lg" />
    </View>
  )
}
