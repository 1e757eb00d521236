/*
 * Keeps the timing, loops and callbacks of Tween but writes no values.
 */
namespace Engine;

/// <summary>Only lets time pass.</summary>
sealed class WaitTween : Tween
{
    public WaitTween(float seconds) => Length = MathF.Max(0, seconds);

    private protected override void Show(float share, bool quietly) { }
}
