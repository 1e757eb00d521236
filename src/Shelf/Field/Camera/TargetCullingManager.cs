namespace Game;

/// <summary>Also tells every <see cref="CullingTarget"/> each frame whether the main camera can see it.</summary>
public sealed class TargetCullingManager : CullingManager
{
    readonly List<CullingTarget> targets = [];

    public void RegisterTarget(CullingTarget target) => targets.Add(target);

    public void UnregisterTarget(CullingTarget target) => targets.Remove(target);

    public override void CustomUpdate(float deltaTime)
    {
        base.CustomUpdate(deltaTime);
        if (!Camera.Main.IsLive()) return;

        // Hiding one target may deactivate others.
        for (int i = targets.Count - 1; i >= 0; i = Math.Min(i, targets.Count) - 1)
            targets[i].UpdateVisible(Camera.Sees(Planes, targets[i].TargetBounds));
    }
}
