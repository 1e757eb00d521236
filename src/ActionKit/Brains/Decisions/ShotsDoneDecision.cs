namespace ActionKit;

/// <summary>Has the weapon been used in this state? A burst must have ended.</summary>
public sealed class ShotsDoneDecision : BrainDecision
{
    /// <summary>Unset, the character's first.</summary>
    public WeaponHandler? Handler;

    Weapon? watched;
    bool isDone;

    public override void Initialise()
    {
        Handler ??= Brain.Character?.Ability<WeaponHandler>() ?? throw new ContentException($"{this}: expected a WeaponHandler.");
        Handler.WeaponChanged.Add(Watch);
        Watch();
    }

    public override void OnEnterState() => isDone = false;
    public override bool Decide() => isDone;

    void Watch()
    {
        watched?.Shot.Remove(Note);
        watched = Handler?.CurrentWeapon;
        watched?.Shot.Add(Note);
    }

    void Note(int remainingInBurst) => isDone |= remainingInBurst == 0;
}
