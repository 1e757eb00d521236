namespace Game;

/// <summary>Decides whether an event can be played, and tells the player why not.</summary>
public interface IEventUnlockCondition
{
    bool IsAvailable { get; }
    string LockDescription { get; }
}

/// <summary>Always open, or always locked.</summary>
[Shared]
public sealed record AlwaysOneStateCondition(bool IsAvailable, string LockDescriptionKey) : IEventUnlockCondition
{
    public string LockDescription => Texts.Translate(LockDescriptionKey);
}
