import { logo, sunrise } from './Logo'

/** The logo of each segment, and the one of business banking. */
export const Conventional = logo({ name: 'Velmora', colours: sunrise })
export const Islamic = logo({ name: 'Velmora Islamic', colours: ['#034C46', '#047B5F', '#22A58A'], line: 'islamic' })
export const Gold = logo({ name: 'Velmora Gold', colours: ['#826F50', '#9E8215', '#D6BB63'], line: 'gold' })
export const Private = logo({ name: 'Velmora Private', colours: ['#1F1D1B', '#333333', '#857F79'], line: 'private' })
export const VelmoraOza = logo({ name: 'Oza', colours: ['#FF5E00', '#F49E30', '#1A4198'], digital: true })
export const OzaSimple = logo({
  name: 'Oza Simple',
  colours: ['#501569', '#7A2182', '#80B79E'],
  digital: true,
  line: 'simple',
})
export const BusinessBanking = logo({
  name: 'Velmora Business',
  colours: ['#1A4298', '#2670C9', '#48A0EE'],
  line: 'business',
})
