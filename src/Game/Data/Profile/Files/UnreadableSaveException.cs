namespace Game;

/// <summary>The disk will not hand out a model's file. Starting anew would soon overwrite it, so the game must not start.</summary>
public sealed class UnreadableSaveException(string modelName, Exception cause)
    : IOException($"The file of {modelName} cannot be read: {cause.Message}", cause)
{
    public string ModelName => modelName;
}
