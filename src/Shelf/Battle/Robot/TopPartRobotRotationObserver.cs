using ActionKit;

namespace Game;

/// <summary>Turns an upper body, and the weapons on it, to what a weapon's auto-aim has found.</summary>
public sealed class TopPartRobotRotationObserver : Script
{
    /// <summary>Searched for the auto-aim while there is none.</summary>
    public SceneObject? AutoAimRoot;

    public WeaponModel[] WeaponModels = [];

    /// <summary>Added to the point it looks at; without a target, its own Euler angles.</summary>
    public Vector3 LookAtVectorCorrection;

    /// <summary>The weapons' Euler angles without a target.</summary>
    public Vector3 WeaponTargetNullCorrection;

    [field: Authored]
    public WeaponAutoAim? AutoAim { get => field = field.Live() ?? AutoAimRoot?.InChildren<WeaponAutoAim>(); set; }

    protected override void OnLateFrame(float dt)
    {
        var target = AutoAim?.Target;
        if (target is null) Transform.LocalRotation = Quaternion.FromEuler(LookAtVectorCorrection);
        else Transform.Rotation = Quaternion.LookRotation((target.Position - Transform.Position).Flat + LookAtVectorCorrection);

        foreach (var weapon in WeaponModels)
        {
            weapon.AimsAtTarget = target is not null;
            if (target is null) weapon.Transform.LocalRotation = Quaternion.FromEuler(WeaponTargetNullCorrection);
        }
    }
}
