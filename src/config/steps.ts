/** What a member of numbers holds in a row: one of them, or lists. */
type Numbers = number | Numbers[]

/** A column of numbers as steps from row to row, one list for each number of a row. The form tells its place in the row. */
export type Steps = [form: Numbers, ...steps: number[][]]

const flat = (value: Numbers): number[] => (Array.isArray(value) ? value.flatMap(flat) : [value])

export function stepsOf(values: Numbers[]): Steps {
  let places = 0
  const formOf = (value: Numbers): Numbers => (Array.isArray(value) ? value.map(formOf) : places++)
  const form = formOf(values[0])
  const rows = values.map(flat)
  const stepsAt = (place: number) => rows.map((row, i) => row[place] - (rows[i - 1]?.[place] ?? 0))
  return [form, ...Array.from({ length: places }, (_, place) => stepsAt(place))]
}

/** Tells the value of each row. */
export function stepReader([form, ...steps]: Steps) {
  const columns = steps.map(list => {
    let sum = 0
    return list.map(step => (sum += step))
  })
  const fill = (place: Numbers, row: number): Numbers =>
    Array.isArray(place) ? place.map(each => fill(each, row)) : columns[place][row]
  return (row: number) => fill(form, row)
}
