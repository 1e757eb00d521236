namespace Engine;

/// <summary>
/// Today's game has no use for it: it never sets such a field, which keeps its first value, or never reads it, never listens to such an
/// event, never makes such a class and never calls such a method; neither it nor its tables name such a member of an enumeration. What it
/// does is finished all the same, for published data and old files that may name it, and for whoever comes to use it.
/// </summary>
[AttributeUsage(
    AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Event | AttributeTargets.Class | AttributeTargets.Struct
    | AttributeTargets.Method)]
public sealed class DormantAttribute : Attribute;
