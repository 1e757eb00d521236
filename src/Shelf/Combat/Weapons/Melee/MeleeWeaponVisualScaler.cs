namespace Game;

/// <summary>Keeps a model as large as a melee weapon's area.</summary>
public sealed class MeleeWeaponVisualScaler : MeleeAreaListener
{
    public required Transform Target;

    /// <summary>Along the other axes its scale is 1.</summary>
    public bool FollowX, FollowY, FollowZ;

    public void UpdateScale(Vector3 size) => Target.LocalScale = new(FollowX ? size.X : 1, FollowY ? size.Y : 1, FollowZ ? size.Z : 1);

    protected override void OnAreaChanged(Vector3 size) => UpdateScale(size);
}
