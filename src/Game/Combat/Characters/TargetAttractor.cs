using ActionKit;

namespace Game;

/// <summary>Pulls enemies towards its character.</summary>
public sealed class TargetAttractor() : ProximityScanner(interval: 1, capacity: 30)
{
    /// <summary>Units a second.</summary>
    public float PullStrength;

    protected override void OnFound(SceneObject entity) =>
        entity.Get<CharacterMotor>()?.Impact((Transform.Position - entity.Transform.Position) with { Y = 0 }, PullStrength);
}
