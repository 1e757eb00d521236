namespace ActionKit;

/// <summary>Faces the target and keeps using the held weapon on it, a melee weapon too.</summary>
public sealed class ShootAction : WeaponAction
{
    /// <summary>Off, it neither turns nor aims: the shots go where it looks.</summary>
    public bool Aims = true;

    public override void OnEnterState() => Aim(Brain.Target);

    public override void Perform()
    {
        Aim(Brain.Target);
        if (Brain.Target is null) Handler?.InputStop();
        else Handler?.InputStart();
    }

    public override void OnExitState()
    {
        Handler?.InputStop();
        Aim(null);
    }

    void Aim(Transform? target)
    {
        if (!Aims) return;
        Handler?.AimAt(target);
        Orientation?.AimDirection = target is null ? Vector3.Zero : Brain.ToTarget;
    }
}
