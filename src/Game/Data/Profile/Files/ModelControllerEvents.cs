namespace Game;

/// <summary>Raised while models load, with the short name of the model and a word for analytics.</summary>
public static class ModelControllerEvents
{
    public static Signal<string, string> OnSaveRecovery { get; } = new();
    public static Signal<string, string> OnSaveCorruption { get; } = new();

    public static void InvokeSaveRecovery(string modelName, string sourceType) => OnSaveRecovery.Raise(modelName, sourceType);
    public static void InvokeSaveCorruption(string modelName, string reason) => OnSaveCorruption.Raise(modelName, reason);
}
