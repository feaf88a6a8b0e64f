import { Icon, ListRow, Page, Section } from '@/core/components'
import { GiftIcon, InfoIcon, UserIcon } from '@/core/components/icons/drawings'
import { textsIn } from '@/core/i18n/texts'
import {
  NAVIGATOR_ORVANA_CONVERT_GIFT_STACK,
  NAVIGATOR_ORVANA_CONVERT_TO_OWN_STACK,
  ROUTE_ABOUT_MERCHANT,
  ROUTE_REWARDS_CHOOSE_REDEEM_JOURNEY,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { FETCH_REWARDS_CHOOSE_JOURNEY, WithContent } from '../../shared/content'
import { Cover, RewardsFeatureTile } from '../../shared/tiles'
import { MerchantNoticeBanner } from '../components/MerchantNoticeBanner'

const text = textsIn('productRewards.merchantRedeem')

export default function ChooseRedeemJourney({
  navigation,
  route: { params },
}: ScreenProps<typeof ROUTE_REWARDS_CHOOSE_REDEEM_JOURNEY>) {
  const { title: name, chooseJourneyPageTitle } = params.merchantData
  return (
    <WithContent query={FETCH_REWARDS_CHOOSE_JOURNEY} of={params.merchantData}>
      {(content) => (
        <Page title={chooseJourneyPageTitle}>
          <Cover uri={content.aboutPageHeaderImage} />
          <MerchantNoticeBanner {...content} />
          <Section title={text('choose.heading')} gap="sm">
            <RewardsFeatureTile
              image={
                <Icon chip>
                  <UserIcon />
                </Icon>
              }
              title={content.ownTransferJourneyTitle}
              desc={text('choose.own', { name })}
              onSelect={() => navigation.navigate(NAVIGATOR_ORVANA_CONVERT_TO_OWN_STACK, params)}
            />
            <RewardsFeatureTile
              image={
                <Icon chip>
                  <GiftIcon />
                </Icon>
              }
              title={content.giftTransferJourneyTitle}
              desc={text('choose.gift', { name })}
              onSelect={() => navigation.navigate(NAVIGATOR_ORVANA_CONVERT_GIFT_STACK, params)}
            />
          </Section>
          <ListRow
            icon={<InfoIcon />}
            title={text('choose.about', { name })}
            onPress={() => navigation.navigate(ROUTE_ABOUT_MERCHANT, params)}
          />
        </Page>
      )}
    </WithContent>
  )
}
