import { useEffect, useRef, useState } from "react";
import {
  findPlaces,
  getPlace,
  type Place,
  type Prediction,
  type Query,
} from "#/platform/location/googleMaps";

/**
 * Counts what people do in all place fields, since two fields of a form can fill the same lines. The
 * details of a picked place count only if nothing was picked or typed after it.
 */
let latestDeed = 0;

type Options = {
  query: Query;
  /** The shortest text that is searched for. */
  minLength: number;
  /** How long the typing must rest, in milliseconds. */
  pause?: number;
  /** Called with the place, or with the bare proposal when its details can't be had. */
  onPick: (place: Place) => void;
};

/** Proposes places for a text while it is typed. */
export function usePlaceSearch({ query, minLength, pause = 500, onPick }: Options) {
  const [found, setFound] = useState<Prediction[]>([]);
  const latestSearch = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The form has gone on by the time an answer comes.
  const currentOnPick = useRef(onPick);
  currentOnPick.current = onPick;

  function endSearch() {
    clearTimeout(latestSearch.current);
    latestSearch.current = undefined;
  }
  useEffect(() => () => clearTimeout(latestSearch.current), []);

  return {
    found,

    search(text: string) {
      latestDeed += 1;
      endSearch();
      const search = setTimeout(async () => {
        const isLongEnough = text !== "" && text.length >= minLength;
        const places = isLongEnough ? await findPlaces(text, query) : [];
        if (places && latestSearch.current === search) setFound(places);
      }, pause);
      latestSearch.current = search;
    },

    pick(prediction: Prediction) {
      latestDeed += 1;
      const deed = latestDeed;
      endSearch();
      getPlace(prediction, query).then((place) => {
        // The field may be closed by now, and the form still wants what was picked in it.
        if (deed !== latestDeed) return;
        if (place) setFound([]);
        currentOnPick.current({ ...prediction, ...place });
      });
    },

    close() {
      endSearch();
      setFound([]);
    },
  };
}
