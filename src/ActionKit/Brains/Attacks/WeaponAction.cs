namespace ActionKit;

/// <summary>An action that works a weapon handler.</summary>
public abstract class WeaponAction : CharacterAction
{
    /// <summary>Unset, the character's first.</summary>
    public WeaponHandler? Handler;

    public override void Initialise()
    {
        base.Initialise();
        Handler ??= Character.Ability<WeaponHandler>() ?? throw new ContentException($"{this}: expected a WeaponHandler on its character.");
    }
}
