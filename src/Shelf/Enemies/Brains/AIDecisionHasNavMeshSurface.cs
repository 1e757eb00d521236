using ActionKit;

namespace Game;

/// <summary>Has the location a navigation mesh?</summary>
public sealed class AIDecisionHasNavMeshSurface : BrainDecision
{
    public override bool Decide() => ProjectileRedirectManager.HasNavMesh;
}
