using ActionKit;
using Game;

namespace Content;

/// <summary>A sweep through the sector before an enemy: its warnings, and the area that hurts.</summary>
/// <param name="Angle">Degrees, at most 180.</param>
sealed record ArcBlow(float Reach, float Angle)
{
    /// <summary>Areas that hurt are round: this is the largest that fits into the sector.</summary>
    public float Radius => Reach / (1 + 1 / MathF.Sin(Angle / 2 * Maths.ToRadians));

    /// <summary>From the enemy to the middle of that area.</summary>
    public float Ahead => Reach - Radius;

    /// <summary>Gives the enemy the sector as a hidden mark, for a <see cref="TelegraphAction"/>.</summary>
    public GroundMark MarkOn(SceneObject enemy)
    {
        var arc = Warnings.Arc(Reach, Angle, visible: false);
        enemy.Require<Character>().Model!.Holding(Objects.New("Arc").With(arc));
        return arc;
    }

    /// <summary>Gives the enemy a sector that fills from its tip in those seconds, while the action's state lasts.</summary>
    public ActivateAction FillingOn(SceneObject enemy, float seconds)
    {
        var filling = Warnings.Arc(0, Angle, fill: 1);
        var arc = Objects.New("Arc").Inactive().With(Warnings.Arc(Reach, Angle)).With(filling)
            .With(new ArcIndicatorDecal { ArcRegionProjector = filling, MaxRadius = Reach, TimeToFill = seconds });
        enemy.Require<Character>().Model!.Holding(arc);
        return new() { Target = arc };
    }

    /// <summary>The blow as a weapon, to be held at the enemy's feet.</summary>
    public MeleeWeapon Weapon(FeedbackPlayer? swing = null) => RoundWeapon(Radius, Ahead, "Attack", swing);

    /// <summary>A weapon that hits a robot whose middle is inside that circle.</summary>
    public static MeleeWeapon RoundWeapon(float radius, float ahead, string? pose, FeedbackPlayer? swing)
    {
        var weapon = new MeleeWeapon
        {
            Automatic = false, TargetLayers = GameLayers.Players, InvincibilityDuration = Warnings.Grace, StartFeedback = swing,
            ActiveTime = Warnings.BlowSeconds,
            AreaShape = MeleeAreaShape.Sphere, AreaSize = new(radius - Warnings.RobotRadius),
            AreaOffset = new(0, Warnings.RobotRadius, ahead),
        };
        if (pose is not null) weapon.StartTrigger = pose;
        return weapon;
    }
}
