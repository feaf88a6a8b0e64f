import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Button, Page, rules, Text, TextField, useForm } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_BOOST_AVATAR_SELECTION,
  ROUTE_BOOST_DASHBOARD_VIEW,
  ROUTE_BOOST_GROUP_CREATION,
  ROUTE_BOOST_GROUP_CREATION_ERORR,
  ROUTE_BOOST_GROUP_HISTORY,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { DisplayUserNameConcentModal } from '../components/DisplayUserNameConcentModal'
import { GroupAvatar } from '../components/GroupAvatar'
import { BoostBonusBanner, BoostBonusModal } from '../components/bonus'
import { boostGroupCreate } from '../state'
import { useBoostConfig } from '../useBoostConfig'

export default function GroupCreation({ navigation, route }: ScreenProps<typeof ROUTE_BOOST_GROUP_CREATION>) {
  const { t } = useTranslation()
  const { selectedAvatar } = route.params ?? {}
  const { minAmountTransferFirstTime, groupExpiryInDays, membersInGroup } = useBoostConfig()
  const form = useForm({ groupName: '' }, { groupName: [rules.required(), rules.minLength(3)] }, { keeps: false })
  const [sheet, setSheet] = useState<'bonus' | 'consent'>()
  const [agree, setAgree] = useState<boolean | null>(null)
  const groupName = form.values.groupName.trim()
  const close = () => setSheet(undefined)

  const { send, waiting } = useOrder(boostGroupCreate, {
    onSuccess: ({ groupCode }) =>
      groupCode ? finishJourney(ROUTE_BOOST_GROUP_HISTORY, { groupCode }) : finishJourney(),
    onError: ({ errorCode }) => {
      close()
      navigation.navigate(ROUTE_BOOST_GROUP_CREATION_ERORR, { errorType: errorCode ?? '' })
    },
    lost: { navTo: ROUTE_BOOST_DASHBOARD_VIEW, btnText: t('codes.oza.boost.groupCreation.error.footer') },
  })

  return (
    <Page
      title={t('codes.oza.boost.dashboard.groups.create.title')}
      action={{ label: t('common.continue'), onPress: form.submit(() => setSheet('consent')) }}
    >
      <View style={styles.icon}>
        <GroupAvatar avatarLink={selectedAvatar?.image} groupName={groupName} size={96} />
        <Button link onPress={() => navigation.navigate(ROUTE_BOOST_AVATAR_SELECTION, { groupName, selectedAvatar })}>
          {t('codes.oza.boost.avatarSelection.header')}
        </Button>
      </View>
      <TextField label={t('codes.oza.boost.groupCreation.name')} maxLength={20} {...form.text('groupName')} />
      <Text grey>{t('codes.oza.boost.groupCreation.lifetime', { count: groupExpiryInDays, membersInGroup })}</Text>
      <BoostBonusBanner onToggleBonusModal={() => setSheet('bonus')} />
      <BoostBonusModal
        isVisible={sheet === 'bonus'}
        onToggleBonusModal={close}
        firstTransferAmount={minAmountTransferFirstTime}
      />
      {sheet === 'consent' && (
        <DisplayUserNameConcentModal
          agree={agree}
          onToggle={setAgree}
          onDismiss={close}
          loading={waiting}
          onClickFooter={() => send({ groupName, avatarLink: selectedAvatar?.image, displayName: Boolean(agree) })}
        />
      )}
    </Page>
  )
}

const styles = StyleSheet.create({ icon: { alignItems: 'center' } })
