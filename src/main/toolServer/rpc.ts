import { app } from "electron";
import { asRecord, type JsonRecord } from "../../common/json";
import { log } from "../logging/log";
import { callTool, TOOLS } from "./tools";

/** The versions of the protocol that are understood, the server's own first. */
const PROTOCOL_VERSIONS = ["2025-11-25", "2025-06-18", "2025-03-26"];

interface RpcError {
  code: number;
  message: string;
}

export type RpcResponse = { jsonrpc: "2.0"; id: unknown } & ({ result: unknown } | { error: RpcError });

const PARSE_ERROR = { code: -32700, message: "Parse error" };
const INVALID_REQUEST = { code: -32600, message: "Invalid request" };
const METHOD_NOT_FOUND = { code: -32601, message: "Method not found" };
const UNKNOWN_TOOL = { code: -32602, message: "Unknown tool" };
const INTERNAL_ERROR = { code: -32603, message: "Internal error" };

const failure = (id: unknown, error: RpcError): RpcResponse => ({ jsonrpc: "2.0", id, error });

/** Answers one request's body, or null where a notification wants no answer. `body` is null when it couldn't be read. */
export function answerRpc(body: string | null): RpcResponse | null {
  let value: unknown;
  try {
    value = JSON.parse(body ?? "");
  } catch {
    return failure(null, PARSE_ERROR);
  }
  const request = asRecord(value);
  if (!request) return failure(null, INVALID_REQUEST);
  const { id, method } = request;
  if (id === undefined || id === null) return null;
  if (typeof method !== "string") return failure(id, INVALID_REQUEST);
  try {
    return { jsonrpc: "2.0", id, ...dispatch(method, asRecord(request.params) ?? {}) };
  } catch (err) {
    log.error("TranscriptMcp", "request failed", { err });
    return failure(id, INTERNAL_ERROR);
  }
}

function dispatch(method: string, params: JsonRecord): { result: unknown } | { error: RpcError } {
  switch (method) {
    case "initialize":
      return { result: greet(params.protocolVersion) };
    case "ping":
      return { result: {} };
    case "tools/list":
      return { result: { tools: TOOLS } };
    case "tools/call": {
      log.info("TranscriptMcp", "tool call", { tool: String(params.name) });
      const result = callTool(params.name, params.arguments);
      return result ? { result } : { error: UNKNOWN_TOOL };
    }
    default:
      return { error: METHOD_NOT_FOUND };
  }
}

function greet(wanted: unknown) {
  return {
    protocolVersion: PROTOCOL_VERSIONS.find((version) => version === wanted) ?? PROTOCOL_VERSIONS[0],
    capabilities: { tools: {} },
    serverInfo: { name: "orvel-voice", version: app.getVersion() },
  };
}
