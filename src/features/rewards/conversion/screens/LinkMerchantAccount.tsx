/*
 * Collects the user's own membership number with a merchant and, once the step reports it valid,
 * passes it with the merchant to the conversion detail screen.
 */
import {
  ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT,
  ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { FETCH_REWARDS_LINK_ACCOUNT, WithContent } from '../../shared/content'
import { OwnMemberStep } from '../components/memberSteps'
import { programmeOf } from '../merchant'

export default function LinkMerchantAccount({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT>) {
  // existingMerchantNumber arrives when the detail screen sends the user back to change the
  // number. It becomes the field's initial value, so the user edits it instead of typing it again.
  const { merchantData, existingMerchantNumber } = route.params
  return (
    <WithContent query={FETCH_REWARDS_LINK_ACCOUNT} of={merchantData}>
      {(content) => (
        <OwnMemberStep
          programme={programmeOf(merchantData, content)}
          initial={existingMerchantNumber}
          rejected={content.linkInvalidMember}
          onValid={(merchantNumber) =>
            navigation.navigate(ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL, { merchantData, merchantNumber })
          }
        />
      )}
    </WithContent>
  )
}
