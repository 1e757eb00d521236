namespace ActionKit;

/// <summary>An event that is nothing but its name, such as "BossShowStart".</summary>
public readonly record struct NamedEvent(string Name);
