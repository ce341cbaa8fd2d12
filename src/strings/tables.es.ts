export { spanish as tableA } from "./tableA.es";
export { spanish as tableB } from "./tableB.es";
