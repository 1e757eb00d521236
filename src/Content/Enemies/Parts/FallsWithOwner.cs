using ActionKit;

namespace Content;

/// <summary>A shot whose owner has died goes up in a puff: whoever felled an enemy need not fear it any more.</summary>
sealed class FallsWithOwner : Script
{
    Projectile Shot => field ??= Require<Projectile>();

    // In the frame of that death: in the next one its owner may be back from the pool.
    protected override void OnLateFrame(float dt)
    {
        if (!Shot.IsOrphan) return;
        SharedEffects.Of(BattleEffects.Dust).Emit(Transform.Position, Warnings.Dust);
        Object.Active = false;
    }
}
