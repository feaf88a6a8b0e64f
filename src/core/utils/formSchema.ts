import { yupResolver } from '@hookform/resolvers/yup'
import { type ObjectShape, object } from 'yup'

/** Makes the schema of a form from the rules of its fields. */
export const getValidationSchemaFunc = <Rules extends ObjectShape>(rules: Rules) => object().shape(rules)

/** Binds a schema to a form: `useForm({ resolver: formSchemaResolver(schema) })`. */
export const formSchemaResolver = yupResolver
