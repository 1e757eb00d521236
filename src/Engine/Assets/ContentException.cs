namespace Engine;

/// <summary>Something authored is missing or wrong. The message alone says where, and what was expected.</summary>
public sealed class ContentException(string message, Exception? cause = null) : Exception(message, cause);
