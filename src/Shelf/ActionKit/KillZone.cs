namespace ActionKit;

/// <summary>Kills whatever has a health and touches a collider of its object.</summary>
public class KillZone : Script
{
    public LayerSet TargetLayers;

    protected override int Order => FrameOrder.TouchDamage;

    /// <summary>Each frame for each object on the target layers that touches it.</summary>
    protected virtual void Colliding(SceneObject other) => other.InParents<Health>()?.Kill();

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;
        for (int i = 0; i < Object.Components.Count; i++)
        {
            if (Object.Components[i] is not Collider { IsRunning: true } area) continue;
            foreach (var other in Overlap.Of(area, TargetLayers))
                if (other.IsRunning) Colliding(other.Object);
        }
    }
}
