import { Asset } from 'expo-asset'

const files = {
  Thin: [200, require('../../../../assets/fonts/Bukra-Thin.ttf')],
  Light: [300, require('../../../../assets/fonts/Bukra-Light.ttf')],
  Regular: [400, require('../../../../assets/fonts/Bukra-Regular.ttf')],
  Medium: [500, require('../../../../assets/fonts/Bukra-Medium.ttf')],
  SemiBold: [600, require('../../../../assets/fonts/Bukra-SemiBold.ttf')],
  Bold: [700, require('../../../../assets/fonts/Bukra-Bold.ttf')],
}

// A browser fetches a font file when the page first uses it. Until then it shows a font of its own, scaled to the same
// width, so that the line breaks don't change.
const faces = Object.entries(files).map(
  ([name, [weight, file]]) =>
    `@font-face{font-family:"29LTBukra-${name}";font-weight:${weight};font-display:swap;src:url("${Asset.fromModule(file).uri}")}`,
)
const fallbacks = [
  '@font-face{font-family:"StandIn";font-weight:100 500;src:local("Arial"),local("Roboto");size-adjust:106%}',
  '@font-face{font-family:"StandIn";font-weight:600 900;src:local("Arial Bold"),local("Roboto Bold");size-adjust:105%}',
]
document.head.append(Object.assign(document.createElement('style'), { textContent: [...faces, ...fallbacks].join('') }))

/** Browsers need quotes around a family name that starts with a digit. */
export const familyOf = (name: string) => `"${name}", StandIn, sans-serif`
