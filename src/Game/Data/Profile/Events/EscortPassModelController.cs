namespace Game;

/// <summary>The pass whose rewards come with the escort's stages.</summary>
public sealed class EscortPassModel : Model
{
    public bool HasPass;
    public List<EscortPassSaveData> PassProgress = [];
}

/// <summary>Which rewards of one stage were taken.</summary>
public record struct EscortPassSaveData(int Stage, bool IsFreeCollected, bool IsPassCollected);

/// <summary>Remembers whether the escort pass is owned and what was taken from it.</summary>
public sealed class EscortPassModelController : ModelController<EscortPassModel>
{
    [Dormant] public Signal OnPassUpdated { get; } = new();

    /// <summary>Whenever ownership is set, to whichever value.</summary>
    public Signal OnPassBought { get; } = new();

    public List<EscortPassSaveData> GetPassProgress() => Model.PassProgress;
    public bool GetPassState() => Model.HasPass;

    public void SetPassProgress(List<EscortPassSaveData> stages)
    {
        Model.PassProgress = stages;
        MarkAsDirty();
        OnPassUpdated.Raise();
    }

    public void SetPassState(bool owned)
    {
        Set(ref Model.HasPass, owned);
        OnPassBought.Raise();
    }
}
