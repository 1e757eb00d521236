namespace Engine;

/// <summary>
/// Today's game does nothing with this: read past it, and past whatever only this needs. A switch that nothing turns, an option that
/// nobody takes, an event that nobody hears, a value that nobody asks for, a class that nothing makes, an interface that none implements,
/// an empty method that none overrides. It works all the same, for whoever comes to use it.
/// </summary>
[AttributeUsage(
    AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Event | AttributeTargets.Class | AttributeTargets.Struct
    | AttributeTargets.Interface | AttributeTargets.Method | AttributeTargets.Parameter)]
public sealed class DormantAttribute : Attribute;
