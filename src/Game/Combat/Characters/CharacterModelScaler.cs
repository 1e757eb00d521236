namespace Game;

/// <summary>Grows or shrinks a character's model, body and colliders together.</summary>
public sealed class CharacterModelScaler : Script
{
    public IModelScaler[] ModelScalers = [];

    bool initialised;

    public float Scale { get; private set; } = 1;

    /// <summary>Scales the size it began with: scales do not compound.</summary>
    public void ApplyScale(float scale)
    {
        // A restored run scales the robot before its first frame.
        OnStarted();
        Scale = scale;
        foreach (var scaler in ModelScalers) scaler.ApplyScale(scale);
    }

    protected override void OnStarted()
    {
        if (initialised) return;

        initialised = true;
        foreach (var scaler in ModelScalers) scaler.Initialize();
    }
}
