/*
 * Ties each event to the condition that opens it and the template of its card.
 */
namespace Game;

/// <summary>The cards of the events popup.</summary>
[Shared]
public sealed class EventsConfig
{
    public IReadOnlyList<EventData> Events = [];
}

[Shared]
public sealed record EventData(
    EventNameType NameType, IEventUnlockCondition UnlockCondition, AssetRef<Template> ElementReference = default);

/// <summary>
/// Secret is negative, so a value is no list index.
/// </summary>
public enum EventNameType
{
    Adventure = 0, Escort = 1,

    // Dormant.
    Secret = -1, RogueLike = 2,
}
