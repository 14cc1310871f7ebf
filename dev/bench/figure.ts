/** One line of the benchmark table. */
export interface Figure {
  name: string;
  value: number;
  unit: string;
  /** What the value may be at most; absent for figures that only inform. */
  budget?: number;
}
