namespace Game;

/// <summary>Decides whether an event can be played, and tells the player why not.</summary>
public interface IEventUnlockCondition
{
    bool IsAvailable { get; }
    string LockDescription { get; }
}
