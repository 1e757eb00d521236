namespace Game;

/// <summary>Opens an event once the player has reached that many lands.</summary>
[Shared]
public sealed record AfterNCompletedAdventureLocationUnlockCondition(
    int MinCompletedAdventureLocationCount, [property: Term(1)] string LockDescriptionKey) : IEventUnlockCondition
{
    public bool IsAvailable => PlayerProfile.GetModelController<LandsModelController>().LandsCount >= MinCompletedAdventureLocationCount;

    public string LockDescription => Texts.Format(LockDescriptionKey, MinCompletedAdventureLocationCount);
}
