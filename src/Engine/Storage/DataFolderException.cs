namespace Engine;

/// <summary>The engine does not start where nothing can be saved. The message alone says so, in one line.</summary>
public sealed class DataFolderException(string folder, Exception cause)
    : IOException($"Data folder \"{folder}\": expected a folder that can be written to. {cause.Message.ReplaceLineEndings(" ")}", cause);
