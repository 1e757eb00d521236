namespace ActionKit;

/// <summary>Has the weapon been used often enough in this state? A whole burst counts as one.</summary>
public sealed class ShotsDoneDecision : BrainDecision
{
    [Dormant] public int Shots = 1;
    /// <summary>Unset, the character's first.</summary>
    public WeaponHandler? Handler;

    Weapon? watched;
    int done;

    public override void Initialise()
    {
        Handler ??= Brain.Character?.Ability<WeaponHandler>() ?? throw new ContentException($"{this}: expected a WeaponHandler.");
        Handler.WeaponChanged.Add(Watch);
        Watch();
    }

    public override void OnEnterState() => done = 0;
    public override bool Decide() => done >= Shots;

    void Watch()
    {
        watched?.Shot.Remove(Count);
        watched = Handler?.CurrentWeapon;
        watched?.Shot.Add(Count);
    }

    void Count(int remainingInBurst)
    {
        if (remainingInBurst == 0) done++;
    }
}
