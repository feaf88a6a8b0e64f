import { currentLanguage } from '@/core/i18n/texts'
import { GqlQuery, gql, useCmsQuery } from '@/core/network/cms/graphQLFacade'
import { campaignUrl } from '../shared/pictures'

export const BirthdayProgramExtra = { TNC: 'TNC', VOUCHER: 'VOUCHER' } as const

const FETCH_BIRTHDAY_CONTENT = gql`
  query FetchBirthdayContent($id: String!, $lang: String!) {
    item(path: $id, language: $lang) {
      title: field(name: "title") { value }
      subHeading: field(name: "longRTE") { value }
      heading: field(name: "heading") { value }
      ctaText: field(name: "ctaText") { value }
      extraInfo: children {
        type: field(name: "type") { value }
        children {
          name
          value: field(name: "value") { value }
          key: field(name: "key") { value }
          desc: field(name: "longRTE") { value }
          icon: field(name: "icon") { value }
        }
      }
    }
  }
`

type Fields<Name extends string> = Partial<Record<Name, { value?: string }>>
type Child = Fields<'value' | 'key' | 'desc' | 'icon'> & { name?: string }
type Item = Fields<'title' | 'subHeading' | 'heading' | 'ctaText'> & {
  extraInfo?: (Fields<'type'> & { children?: Child[] })[]
}

const read = (field?: { value?: string }) => field?.value ?? ''

function contentOf({ title, subHeading, heading, ctaText, extraInfo = [] }: Item) {
  const group = (wanted: string) => extraInfo.findLast(({ type }) => read(type) === wanted)?.children ?? []
  return {
    title: read(title),
    subHeading: read(subHeading),
    heading: read(heading),
    ctaText: read(ctaText),
    TNC: group(BirthdayProgramExtra.TNC).map(({ name = '', desc }) => ({ name, desc: read(desc) })),
    VOUCHER: group(BirthdayProgramExtra.VOUCHER).map(({ name = '', value, key, icon }) => ({
      name,
      value: read(value),
      key: read(key),
      icon: read(icon),
    })),
  }
}

export type BirthdayContent = ReturnType<typeof contentOf>
export type Gift = BirthdayContent['VOUCHER'][number]

/** The lucky draw's content. A response without any gift counts as a failure. */
export function useGetBirthdayContent(cmsId = '') {
  const { data, loading, retry } = useCmsQuery<Item>(
    FETCH_BIRTHDAY_CONTENT,
    { variables: { id: cmsId, lang: currentLanguage() }, fresh: true },
    GqlQuery.GetById,
  )
  const content = data && contentOf(data)
  const responseGql = content?.VOUCHER.length ? content : undefined
  return {
    loadGql: loading,
    errorGql: !loading && !responseGql,
    responseGql,
    retry,
  }
}

const giftIcons: Record<string, string> = {
  travel: 'Travel-voucher-icon',
  market: 'Market-gift-icon',
  shopping: 'Mall-gift-icon',
  electronics: 'Electronics-gift-icon',
  wearables: 'Jeweller-gift-icon',
}

export const getGiftSvgIcon = (icon: string) =>
  campaignUrl(`birthdayProgram/Icons/${giftIcons[icon] ?? giftIcons.electronics}.svg`)
