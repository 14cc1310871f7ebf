import * as z from "zod/mini";

/**
 * The one way to check records from outside that have more than three fields; `asRecord` does for smaller ones. This small
 * build of the library adds 18 KB to a script. The whole one adds up to 450 KB, which hold up each start, so nothing else
 * imports it. The page takes what the main process has checked, and needs none.
 */
export { z };

/** A list without the entries that aren't valid. What is no list is an empty one. */
export const listOf = <T extends z.ZodMiniType>(entry: T) =>
  z.pipe(
    z.catch(z.array(z.unknown()), []),
    z.transform((values): z.output<T>[] =>
      values.flatMap((value) => {
        const { success, data } = entry.safeParse(value);
        return success ? [data] : [];
      }),
    ),
  );
