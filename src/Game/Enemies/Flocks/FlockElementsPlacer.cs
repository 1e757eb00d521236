using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Lines up the members of a flock in a wedge behind the first.</summary>
public sealed class FlockElementsPlacer : FlockPart
{
    /// <summary>Between neighbours: across and along.</summary>
    public Vector2 Offset = Vector2.One;

    int row, column;

    public TierType Tier { get; set; }
    public EnemyTierStats? TierStats { get; set; }

    protected override void OnActivated() => row = column = 0;

    protected override void OnMemberSpawned(Projectile member)
    {
        member.Get<EnemyTypeMarker>()?.Tier = Tier;
        TierStats?.InvokeAdditionalInitialization(Character);

        var gun = Weapon!.Transform;
        var place = gun.Position + gun.Right * ((column - row / 2f) * Offset.X) - gun.Forward * (row * Offset.Y);
        member.Transform.Position = place;
        if (++column > row) (row, column) = (row + 1, 0);
        Run(Confirm(member, place, gun));
    }

    // The weapon turns the member after its listeners have run.
    static IEnumerator Confirm(Projectile member, Vector3 place, Transform gun)
    {
        yield return null;
        if (!member.IsLive() || !gun.IsLive()) yield break;
        member.Transform.Position = place;
        member.Transform.Rotation = Quaternion.LookRotation(gun.Forward);
    }
}
