/*
 * Keeps one of two objects active, the whole one first; BreaksOnTouch reads Origin.Active to break
 * it once.
 */
namespace Game;

/// <summary>Shows a thing whole or broken.</summary>
public sealed class BreakableObject : Script
{
    public SceneObject Origin = null!, Breakable = null!;

    public void ActiveOrigin(bool active) => (Origin.Active, Breakable.Active) = (active, !active);

    protected override void OnStarted() => ActiveOrigin(true);
}
