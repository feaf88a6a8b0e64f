import { translate } from '@/core/i18n/texts'
import { shareMessage } from '@/core/platform/share'
import { isOzaApp } from '@/core/utils/segments'

const shareGroupInfo = (code: string, rate: string) =>
  shareMessage(translate('codes.oza.boost.invite.code', { code, rate }))

const shareGroupLink = (link: string, rate: string, code: string) =>
  shareMessage(
    translate('codes.oza.boost.invite.link', { link, rate, code, app: isOzaApp() ? 'Velmora Oza' : 'Velmora' }),
  )

export const inviteFriendsToBoost = (groupCode: string, interestRate: string, link?: string) =>
  link ? shareGroupLink(link, interestRate, groupCode) : shareGroupInfo(groupCode, interestRate)
