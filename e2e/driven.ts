/** The page of a browser that Playwright doesn't drive. */
export interface DrivenPage {
  open(address: string): Promise<unknown>
  evaluate(code: string): Promise<number>
  /** What fingers do, in the words of the WebDriver standard. */
  perform(actions: object[]): Promise<unknown>
}
