import { settings } from "../build/configuration";
import { connectToSandboxChat } from "./sandboxChat";
import type { ChatClient } from "./types";

/** In the browser the sandbox is the only chat. */
export async function connectToChat(token: string): Promise<ChatClient | null> {
  return token ? connectToSandboxChat(settings.CHAT_SERVICE_URL, token) : null;
}
