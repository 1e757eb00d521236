using ActionKit;

namespace Game;

/// <summary>The top of the target's body; for one without a motor, where it stands.</summary>
public sealed class TopSpawnOrigin : StatusEffectVisualData.ISpawnOrigin
{
    public Vector3 GetPoint(SceneObject target) => target.Get<CharacterMotor>()?.ColliderTop ?? target.Transform.Position;
}
