namespace Engine;

/// <summary>Copies take this field although it is not public. On a property, write <c>[field: Authored]</c>.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AuthoredAttribute : Attribute;
