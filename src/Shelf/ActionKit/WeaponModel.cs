namespace ActionKit;

/// <summary>A visible gun on a character's model, which can be told to point at an auto-aim's target.</summary>
public sealed class WeaponModel : Script
{
    /// <summary>While it is off the rotation is left alone.</summary>
    public bool AimsAtTarget;

    /// <summary>Unset: the first one on the character.</summary>
    public WeaponAutoAim? AutoAim;

    protected override void OnLateFrame(float dt)
    {
        if (!AimsAtTarget) return;
        AutoAim = AutoAim.Live() ?? InParents<Character>()?.InChildren<WeaponAutoAim>();
        if (AutoAim?.Target is { } target) Transform.LookAt(target.Position with { Y = Transform.Position.Y });
    }
}
