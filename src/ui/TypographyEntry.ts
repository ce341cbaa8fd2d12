export * from "./typography/Typography";
