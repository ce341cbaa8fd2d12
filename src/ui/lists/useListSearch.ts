import { useRef, useState } from "react";
import type { FlatList } from "react-native";

/** What is searched for in a list. What is found begins at its top, however far down the reader was. */
export function useListSearch() {
  const [search, setSearch] = useState("");
  const list = useRef<FlatList>(null);

  function onSearch(text: string) {
    setSearch(text);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }
  return { search, onSearch, list };
}
