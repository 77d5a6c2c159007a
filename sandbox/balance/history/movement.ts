/**
 * A row of a balance history, with what the list is filtered by: the row's time and its tab. Every
 * row is also in the tab "all".
 */
export type Movement<Row> = {at: string; sorter?: string; row: Row}
