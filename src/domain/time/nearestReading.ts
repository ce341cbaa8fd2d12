import { at, HOUR, type Instant } from "./instant";
import { inZone } from "./inZone";

/**
 * In the night when the clocks go back, a clock shows the times of one hour twice. Of the moments that
 * it shows like this one, finds the one nearest to another moment.
 */
export function nearestReading(time: Instant, other: Instant, zone?: string | null): Date {
  const read = (moment: number) => inZone(moment, zone).format("YYYY-MM-DD HH:mm");
  const distance = (moment: number) => Math.abs(moment - at(other));
  const nearest = [at(time) - HOUR, at(time) + HOUR]
    .filter((moment) => read(moment) === read(at(time)))
    .reduce((one, twin) => (distance(twin) < distance(one) ? twin : one), at(time));
  return new Date(nearest);
}
