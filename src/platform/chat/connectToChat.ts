import { settings } from "../build/configuration";
import { connectToHostedChat } from "./hostedChat";
import { connectToSandboxChat } from "./sandboxChat";
import type { ChatClient } from "./types";

/** Connects the user to whom the token belongs. Null if that fails. */
export async function connectToChat(token: string): Promise<ChatClient | null> {
  if (!token) return null;
  return settings.USES_SANDBOX_CHAT
    ? connectToSandboxChat(settings.CHAT_SERVICE_URL, token)
    : connectToHostedChat(token);
}
