import * as drawings from 'country-flag-icons/string/1x1'
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { SvgXml } from 'react-native-svg'
import { getCountryName } from './countries'

type FlagProps = { width?: number; height?: number }
type Flag = { default: ComponentType<FlagProps> }

const flags: Record<string, Flag | undefined> = {}

const styles = StyleSheet.create({
  // Outlines a white flag on a white page.
  edge: { ...StyleSheet.absoluteFill, borderWidth: 1, borderColor: 'rgba(0, 0, 0, 0.12)' },
})

/** A country's round flag. Screen readers skip it, because the country's name or code is next to it. */
function makeFlag(xml: string): Flag {
  return {
    default: ({ width = 24, height = width }) => (
      <View
        accessibilityElementsHidden
        importantForAccessibility="no-hide-descendants"
        style={{ width, height, borderRadius: width / 2, overflow: 'hidden' }}
      >
        <SvgXml xml={xml} width={width} height={height} />
        <View style={[styles.edge, { borderRadius: width / 2 }]} />
      </View>
    ),
  }
}

/** The flag for a two-letter country code, or the code itself if there is none. */
export function getFlag(countryCode: string | null | undefined): Flag | string {
  const code = countryCode?.toUpperCase() ?? ''
  const xml = (drawings as Record<string, string | undefined>)[code]
  return xml ? (flags[code] ??= makeFlag(xml)) : code
}

/** Currencies that several countries share, or whose code doesn't start with that of their country. */
const homes: Record<string, string> = { EUR: 'EU', ANG: 'CW', XCD: 'AG', XPF: 'PF', XOF: 'SN', XAF: 'CM' }

function homeOf(currencyCode: string) {
  const code = currencyCode.toUpperCase()
  return homes[code] ?? (code.startsWith('X') ? '' : code.slice(0, 2))
}

/** The flag of a currency's country. Undefined for a currency without one, such as gold. */
export function getCurrencyFlag(currencyCode: string | null | undefined): { flag: Flag } | undefined {
  const flag = currencyCode?.length === 3 ? getFlag(homeOf(currencyCode)) : ''
  return typeof flag === 'string' ? undefined : { flag }
}

/** The flag and the name of the country for a currency or country code. Undefined if there is no flag. */
export function getFlags(code: string | null | undefined): { flag: Flag; name: string } | undefined {
  const country = code?.length === 3 ? homeOf(code) : (code ?? '')
  const flag = getFlag(country)
  return typeof flag === 'string' ? undefined : { flag, name: getCountryName(country) ?? country }
}
