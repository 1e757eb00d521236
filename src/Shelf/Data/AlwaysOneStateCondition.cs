namespace Game;

/// <summary>Always open, or always locked.</summary>
[Shared]
public sealed record AlwaysOneStateCondition(bool IsAvailable, string LockDescriptionKey) : IEventUnlockCondition
{
    public string LockDescription => Texts.Translate(LockDescriptionKey);
}
