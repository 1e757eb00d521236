namespace Game;

/// <summary>Raised while models load, with the short name of the model and a word for analytics.</summary>
public static class ModelControllerEvents
{
    public static event Action<string, string>? OnSaveRecovery;
    public static event Action<string, string>? OnSaveCorruption;

    public static void InvokeSaveRecovery(string modelName, string sourceType) => OnSaveRecovery?.Invoke(modelName, sourceType);
    public static void InvokeSaveCorruption(string modelName, string reason) => OnSaveCorruption?.Invoke(modelName, reason);
}
