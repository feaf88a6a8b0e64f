import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Loaded, Page, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { currentLanguage } from '@/core/i18n/texts'
import { ROUTE_BOOST_AVATAR_SELECTION, ROUTE_BOOST_GROUP_CREATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { BoostAvatarGrid } from '../components/BoostAvatarGrid'
import { GroupAvatar } from '../components/GroupAvatar'
import { boostGroupIconList } from '../state'

export default function AvatarSelection({ navigation, route }: ScreenProps<typeof ROUTE_BOOST_AVATAR_SELECTION>) {
  const { t } = useTranslation()
  const { groupName = '', selectedAvatar } = route.params ?? {}
  const icons = useRead(boostGroupIconList, currentLanguage())
  const [chosen, setChosen] = useState(selectedAvatar)
  return (
    <Page
      title={t('codes.oza.boost.avatarSelection.header')}
      action={{
        label: t('codes.oza.boost.avatarSelection.footer'),
        disabled: !chosen,
        onPress: () => navigation.popTo(ROUTE_BOOST_GROUP_CREATION, { selectedAvatar: chosen }),
      }}
    >
      <View style={styles.preview}>
        <GroupAvatar avatarLink={chosen?.image} groupName={groupName} size={120} />
        <Text variant="subtitle1Bold">{groupName}</Text>
      </View>
      <Text grey align="center">
        {t('codes.oza.boost.avatarSelection.chooseIconMain')}
      </Text>
      <Loaded state={icons}>
        {(data) => <BoostAvatarGrid data={data} selectedData={chosen} onSelect={setChosen} />}
      </Loaded>
    </Page>
  )
}

const styles = StyleSheet.create({ preview: { alignItems: 'center', gap: spacing.sm } })
