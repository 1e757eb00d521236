/*
 * Assembles a mage that shoots from a pool of fireballs. Build takes Body, which is the figure
 * already armed with Staff, and adds the shooting behaviour, the death sound and the enemy's
 * registration data. The staff's timing and muzzle depend on FireMageModel: its wind-up and the
 * part named "Flame".
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.EnemyPortraits;
using static Content.IconArt;
using static Content.Rig;
using static Content.Theme;

namespace Content;

/// <summary>Keeps its distance and throws fire, after a wind-up long enough to be seen.</summary>
public static class FireMage
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.FireMage, "fire-mage", "forest", Build, FireMageModel.Palettes, Portrait);

    /// <summary>
    /// The bright core sits 0.22 above the middle, so it pokes out of the red ball instead of being
    /// hidden inside it.
    /// </summary>
    static readonly Mesh Ember = Mesh(m => m
        .Ball(new Paint(Colour.Hex(0xFF3A1F), Glow: 0.8f), Vector3.Zero, new(0.8f), segments: 8)
        .Ball(Paint.Glowing(Shots.Core), new(0, 0.22f, 0), new(0.46f), segments: 6));

    static readonly Template Fireball = new(() =>
        Shots.OfEnemy(Part("Fireball", Ember), new Projectile { Speed = 8 * Projectile.SpeedUnit }, Shots.Flame)
            .With(new Trail { Colour = Shots.Flame, Width = 0.6f, Life = 0.3f, Glows = false }));

    /// <summary>Throws the flame that the mage carries in the part "Flame".</summary>
    static readonly Template Staff = new(() =>
    {
        // Shots come from a pool of eight fireballs built from the Fireball template.
        var staff = Objects.New("FireStaff").With(new SimplePool { Builder = Fireball, Size = 8, ShareWaiting = true });
        // The delay equals the model's WindUp, so the shot leaves 0.55 s after "Attack" starts the
        // clip, as the flame in its hand goes out. Muzzles finds that flame by the part's name.
        return staff.With(new ProjectileWeapon
        {
            Damage = 8, TimeBetweenUses = 2, Automatic = false, DelayBeforeUse = FireMageModel.WindUp, StartTrigger = "Attack",
            Muzzles = [new("Flame")], FlightHeight = 1, StartFeedback = staff.Playing(Sound("flame-up")),
            ShotFeedback = staff.Playing(Sound("enemy-shot"), Burst(BattleEffects.MuzzleFlash, Shots.Flame)),
        });
    });

    public static SceneObject Build() => Body().Shooting().WithDeathSound("flame-out")
        .AsEnemy(ConcreteEnemyType.FireMage, Drops.Specialist);

    /// <summary>
    /// Gives the armed figure without Shooting or AsEnemy, so it can be had without the behaviour
    /// of an enemy.
    /// </summary>
    public static SceneObject Body() =>
        EnemyBody.Build(FireMageModel.Build().Scaled(1.25f), Colour.Hex(FireMageModel.Palettes[0].Main), height: 2, dropsIn: true)
            .Armed(Staff);

    static IconArt Portrait(IconArt art, EnemyPalette palette) => art
        .Part("M15 25h14l7 18H8z", EnemyPalette.SwatchOf(palette.Main), 2).Patch("M9.8 39h24.4l1.3 3.4h-27z", Colour.Hex(palette.Trim))
        .Part("M26 3q0 6 5 10 5 8-1 14-8 4-16 0-6-7 0-15 4-5 12-9z", EnemyPalette.SwatchOf(palette.Glow))
        .Patch(Circle(22, 20, 6.8f), Ink)
        .Line("M19.2 19v2M24.8 19v2", 2.4f, Amber)
        .Part("M39 19q0 5 4 9 3 8-5 9-8-1-5-8 1 2 2 1 0-7 4-11z", Red).Patch(Circle(38.3f, 32.5f, 2.5f), Amber);
}
