/*
 * Holds the boss's two ranged attacks as templates: the venom weapon it carries and the eggs that
 * fall from above. Fangs keeps a pool of Spittle, and each Spittle is a Drop mesh made into an
 * enemy projectile with a trail. Egg and EggSpot belong together as missile and ground mark, and
 * SpiderLord passes both to its rain of eggs.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>What the spider lord spits and drops.</summary>
public static class SpiderLordArms
{
    /// <summary>
    /// Shared by the ground mark, the missile and its puff, so that what is shown is as wide as
    /// what hits.
    /// </summary>
    const float EggRadius = 1.5f;

    static readonly Colour Venom = Colour.Hex(0xFF3D5E);

    static readonly Mesh Drop = Mesh(m => m
        .Ball(new Paint(Venom, Glow: 1), Vector3.Zero, new(0.7f, 0.7f, 0.9f), segments: 8)
        .Ball(Paint.Glowing(Shots.Core), new(0, 0.2f, 0.08f), new(0.38f), segments: 6));

    static readonly Mesh Shell = Mesh(m => m
        .Ball(0xFFE9D0, new(0, 0.5f, 0), new(0.95f, 1.25f, 0.95f), segments: 8)
        .Torus(Paint.Glowing(0xFF5A2E), new(0, 0.6f, 0), new(1.02f, 0.16f, 1.02f), segments: 8, sides: 4));

    static readonly Template Spittle = new(() =>
    {
        var spittle = Shots.OfEnemy(Part("Spittle", Drop), new Projectile(), Venom);
        // From close by, a whole fan would hit at once.
        spittle.GrantGrace();
        return spittle.MarkingItsWay().With(new Trail { Colour = Venom, Width = 0.5f, Life = 0.25f, Glows = false });
    });

    /// <summary>All its numbers come from the table's ability "Venom".</summary>
    public static Template Fangs { get; } = new(() =>
    {
        // Two names here reach into other classes: "Attack" starts the spitting clip in
        // SpiderLordMoves, and "Mouth" is the empty object in SpiderLordModel.Build from which the
        // shots leave. Renaming one side alone breaks the link.
        var fangs = Objects.New("Fangs");
        var pool = fangs.Add(new SimplePool { Builder = Spittle, Size = 0 });
        return fangs.With(new ProjectileWeaponInitializer { Pooler = pool }).With(new ProjectileWeapon
        {
            Automatic = false, BurstInterval = 0.3f, StartTrigger = "Attack", Muzzles = [new("Mouth")],
            ShotFeedback = fangs.Playing(Sound("enemy-shot", pitch: 0.7f), Burst(BattleEffects.MuzzleFlash, Venom, scale: 1.8f)),
        });
    });

    public static Template EggSpot { get; } = Warnings.Spot(EggRadius);

    public static Template Egg { get; } = new(() => SkyFall.Missile("Egg", Shell, EggRadius,
        Sound("pop", pitch: 0.6f), Burst(BattleEffects.Pop, Colour.Hex(0xFFE9D0), scale: 0.8f, height: 0.4f),
        Burst(BattleEffects.Puff, Shots.Flame, scale: EggRadius, height: 0.2f), new CameraShakeFeedback(0.12f)));
}
