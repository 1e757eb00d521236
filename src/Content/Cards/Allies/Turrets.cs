using ActionKit;
using static Content.Feedbacks;
using static Content.Livery;
using static Content.Rig;

namespace Content;

/// <summary>Guns on three legs: the card's with two barrels, Dred's with one long lens. White and small: neither is the robot.</summary>
static class Turrets
{
    const uint Red = 0xC9353F;
    const float HeadHeight = 1, Size = 0.72f;

    static readonly Mesh Legs = Mesh(m => m
        .Cylinder(Slate, new(0, 0.5f, 0), new(0.6f, 0.5f, 0.6f), segments: 8)
        .Round(3, () => m
            .Block(Steel, new(0, 0.32f, 0.48f), new(0.24f, 0.2f, 0.8f), new(35, 0, 0))
            .Cylinder(Slate, new(0, 0.07f, 0.82f), new(0.42f, 0.14f, 0.42f), segments: 6)));

    static readonly Mesh TwinHead = Mesh(m => m
        .Box(Ivory, Vector3.Zero, new(0.95f, 0.62f, 0.9f))
        .Block(Paint.Plain(Blue), new(0, 0.02f, 0), new(0.3f, 0.62f, 0.92f))
        .Ball(Paint.Glowing(Sprays.Yellow), new(0, 0.32f, -0.05f), new(0.34f), segments: 8)
        .Mirrored(() => m
            .Cylinder(Slate, new(0.22f, 0, 0.75f), new(0.22f, 0.75f, 0.22f), Forwards, segments: 6)
            .Cylinder(Brass, new(0.22f, 0, 1.1f), new(0.3f, 0.16f, 0.3f), Forwards, segments: 6)));

    static readonly Mesh LensHead = Mesh(m => m
        .Ball(Ivory, Vector3.Zero, new(1.1f, 0.9f, 1.15f))
        .Cylinder(Slate, new(0, 0, 0.85f), new(0.34f, 1, 0.34f), Forwards, segments: 8)
        .Torus(Paint.Glowing(Sprays.Yellow), new(0, 0, 0.75f), new(0.58f, 0.12f, 0.58f), Forwards)
        .Torus(Paint.Glowing(Sprays.Hot), new(0, 0, 1.1f), new(0.5f, 0.12f, 0.5f), Forwards)
        .Mirrored(() => m.Block(Red, new(0.56f, 0.1f, -0.15f), new(0.14f, 0.55f, 0.7f))));

    static readonly Mesh Ray = Mesh(m => m.Ball(new Paint(Colour.White, Glow: 1), Vector3.Zero, new(0.3f, 0.3f, 2), segments: 6, rings: 4));

    public static readonly Template Bolt = new(() => Shots
        .OfPlayer(Part("LaserBolt", Ray), new Projectile { Speed = 45 * Projectile.SpeedUnit }, Shots.Yellow, radius: 0.45f, lifetime: 0.3f)
        .With(new Trail { Colour = Shots.Yellow, Width = 0.6f, Life = 0.25f, Glows = false }));

    static readonly Template Cannon = Gun(RobotShots.CannonShot, "shot", pitch: 1.4f), Lens = Gun(Bolt, "shock", pitch: 1.5f);

    public static SceneObject Combat() => Build("CombatTurret", TwinHead, Cannon);
    public static SceneObject Laser() => Build("LaserTurret", LensHead, Lens);

    static SceneObject Build(string name, Mesh head, Template gun)
    {
        var model = Objects.New("Model").Scaled(Size)
            .Holding(Part("Head", head).At(0, HeadHeight).Holding(Objects.New("Muzzle").At(0, 0, 1.2f)));
        return AllyBody.Build(name, gun, model, Part("Legs", Legs).Scaled(Size)).Guarding();
    }

    public static Template Gun(Template shot, string sound, float pitch) => new(() =>
    {
        var gun = Objects.New("TurretGun").With(new SimplePool { Builder = shot, Size = 6, ShareWaiting = true });
        return gun.With(new ProjectileWeapon
        {
            Muzzles = [new("Muzzle")],
            ShotFeedback = gun.Playing(Sound(sound, volume: 0.5f, pitch), Burst(BattleEffects.MuzzleFlash, Shots.Yellow, scale: 0.8f)),
        });
    });
}
