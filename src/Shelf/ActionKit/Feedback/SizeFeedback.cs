/*
 * Gives the base class the read, write and blend steps for a rectangle's size.
 */
namespace ActionKit;

/// <summary>Resizes a UI rectangle.</summary>
public sealed class SizeFeedback : ChangeFeedback<UiRect, Vector2>
{
    protected override Vector2 Read(UiRect target) => target.Size;
    protected override void Write(UiRect target, Vector2 value) => target.SetSize(value);
    /// <summary>
    /// (100, 40) to (200, 80) at 0.5 gives (150, 60).
    /// </summary>
    protected override Vector2 Between(Vector2 start, Vector2 finish, float share) => Vector2.Lerp(start, finish, share);
}
