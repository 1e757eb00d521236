/*
 * Keeps the character standing by steering a zero course on entry and at updates.
 */
namespace ActionKit;

/// <summary>Stands.</summary>
public sealed class StopAction : SteeringAction
{
    /// <summary>
    /// Zero also skips the detour's wall search.
    /// </summary>
    protected override Vector3 Course() => Vector3.Zero;
}
