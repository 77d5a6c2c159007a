/** A row of a history, with what the list is filtered by: its time, and the one tab beside "all". */
export type Movement<Row> = {at: string; sorter?: string; row: Row}
