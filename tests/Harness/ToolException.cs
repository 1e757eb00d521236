namespace Harness;

/// <summary>A tool was asked for what it doesn't know. The message alone says what it does.</summary>
public sealed class ToolException(string message) : Exception(message);
