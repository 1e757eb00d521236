namespace Engine;

/// <summary>Copies refer to the same instance: configuration, and whatever else never changes.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SharedAttribute : Attribute;
