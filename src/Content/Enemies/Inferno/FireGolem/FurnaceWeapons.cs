using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>The three weapons that a furnace may be given. Their damage and speed come from the table.</summary>
static class FurnaceWeapons
{
    /// <summary>Seconds from the mark to the first volley.</summary>
    public const float RingWarning = 1.35f, BoltWarning = 1;

    /// <summary>Degrees of a ring that are open.</summary>
    const float Gap = 62;

    /// <summary>Degrees beside the robot at which the gap first opens.</summary>
    const float GapAside = 42;

    /// <summary>Degrees by which it moves with each ring.</summary>
    const float GapStep = 24;

    const float CoalRadius = 1.7f, FanOpening = 60, BoltRadius = 0.25f;

    /// <summary>For which coals burn: those of a furnace that came alone, and those of three.</summary>
    const float LoneCoalSeconds = 10, CoalSeconds = 3.5f;

    /// <summary>The flames differ; all are announced in the one colour of danger.</summary>
    const uint BoltAmber = 0xFFA01E;

    const uint Char = 0x2A1B33, Ash = 0x6A4858;

    static readonly Mesh Flame = Mesh(m => m
        .Tongue(Hellfire.Red, new(0, -0.55f, 0.1f), 1.15f, 1.4f, new(-22, 0, 0), inked: true)
        .Tongue(Shots.Core, new(0, 0.05f, -0.05f), 0.66f, 1.15f, new(-22, 0, 0), segments: 4));

    static readonly Mesh Dart = Mesh(m => m
        .Tongue(BoltAmber, new(0, 0, 0.6f), 0.85f, 1.9f, -Forwards, inked: true)
        .Tongue(0xFFFFFF, new(0, 0.22f, 0.55f), 0.55f, 1.2f, -Forwards, segments: 4));

    /// <summary>Black lumps round a heart that glows through the cracks between them.</summary>
    static readonly Mesh Ember = Mesh(m => m
        .Ball(Paint.Glowing(Hellfire.Orange), Vector3.Zero, new(1.15f), segments: 7)
        .Ball(Char, new(0.05f, 0.42f, 0.05f), new(0.62f, 0.5f, 0.56f), segments: 5, rings: 3, faceted: true)
        .Round(5, () => m.Ball(Char, new(0, 0.05f, 0.42f), new(0.56f, 0.72f, 0.5f), segments: 5, rings: 3, faceted: true)));

    static readonly Mesh Heap = Mesh(m => m
        .Disc(Char, new(0, 0.04f, 0), new(1.9f, 1.9f), segments: 12)
        .Ball(Char, new(0, 0.1f, 0), new(0.85f, 0.7f, 0.8f), segments: 5, rings: 3, faceted: true)
        .Round(4, () => m
            .Ball(Char, new(0, 0.06f, 0.56f), new(0.68f, 0.46f, 0.56f), new(0, 20, 15), segments: 5, rings: 3, faceted: true)
            .Ball(Ash, new(0.45f, 0.04f, 0.43f), new(0.4f, 0.3f, 0.44f), new(10, 50, 0), segments: 4, rings: 2, faceted: true)));

    static readonly Mesh HeapFlames = Mesh(m => m
        .Blaze(new(0, 0.3f, 0), 0.42f, 0.75f)
        .Round(3, () => m.Tongue(Hellfire.Yellow, new(0.15f, 0.1f, 0.45f), 0.2f, 0.5f, segments: 3)));

    static readonly Template RingFlame = new(() => Shot("RingFlame", Flame, radius: 0.4f, seconds: 3.2f).MarkingItsWay(most: 2));

    static readonly Template Bolt = new(() =>
    {
        var bolt = Shot("Bolt", Dart, BoltRadius, seconds: 3.8f);
        bolt.Require<Projectile>().ObstacleLayers = LayerSet.None;
        return bolt.MarkingItsWay().With(new FenceRebound())
            .With(new Trail { Colour = Shots.Flame, Width = 0.55f, Life = 0.25f, Glows = false });
    });

    static readonly Template Coal = new(() => BuildCoal(CoalSeconds)), LoneCoal = new(() => BuildCoal(LoneCoalSeconds));

    public static Template CoalThrower { get; } = new(() => Coals(LoneCoal));

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("enemies/fire-golem/rings", Rings);
        catalogue.AddTemplate("enemies/fire-golem/coals", () => Coals(Coal));
        catalogue.AddTemplate("enemies/fire-golem/bolts", Bolts);
    }

    static SceneObject Rings()
    {
        const float Opening = 360 - Gap, MarkedReach = 11;

        // A little wider than the ring, for the size of its last flames.
        var sector = Warnings.Arc(MarkedReach, Opening + 10);
        sector.Inside = 0.42f;
        var gun = Gun(FurnaceAttack.Rings, RingFlame).Holding(Objects.New("Sector").Inactive().With(sector));
        return gun.With(new VolleyWeapon
        {
            ProjectilesPerShot = 44, Opening = Opening, Aside = 180 + GapAside, TurnPerVolley = GapStep, TimeBetweenUses = 0,
            Warning = sector.Object, Filling = [sector], WarningSeconds = RingWarning, StartTrigger = "Belch",
            ShotFeedback = gun.Playing(Sound("furnace-whoomp"), new CameraShakeFeedback(0.25f)),
        });
    }

    static SceneObject Bolts()
    {
        // As far as they fly before they rebound: the fence cuts it.
        const float LaneLength = 30;
        const int Count = 3;
        var lanes = Objects.New("Lanes").Inactive();
        for (int i = 0; i < Count; i++)
        {
            var lane = Warnings.Strip(Warnings.WidthOf(BoltRadius), LaneLength, from: 1);
            lane.Inside = 0.5f;
            lanes.Holding(Objects.New("Lane").Turned(0, FanOpening * (i / (Count - 1f) - 0.5f), 0).With(lane));
        }

        var gun = Gun(FurnaceAttack.Bolts, Bolt).Holding(lanes);
        return gun.With(new VolleyWeapon
        {
            ProjectilesPerShot = Count, Opening = FanOpening, SpeedMultiplier = 1.8f, TimeBetweenUses = 0,
            Warning = lanes, Filling = [.. lanes.AllInChildren<GroundMark>(inactiveToo: true)],
            WarningSeconds = BoltWarning, StartTrigger = "Belch",
            ShotFeedback = gun.Playing(Sound("furnace-bolt"), new CameraShakeFeedback(0.1f)),
        });
    }

    static SceneObject BuildCoal(float seconds) => LobbedFire.Build("Coal", Ember, Heap, HeapFlames, CoalRadius, seconds);

    static SceneObject Coals(Template coal)
    {
        var gun = Gun(FurnaceAttack.Coals, coal);
        return gun.With(new FireLobber
        {
            ProjectilesPerShot = 3, Leads = [0.9f], Scatter = 4.5f, TimeBetweenUses = 0, StartTrigger = "Belch", Muzzles = [new("Plume")],
            ShotFeedback = gun.Playing(Sound("furnace-cough"), Hellfire.Blast(1)),
        });
    }

    static SceneObject Gun(FurnaceAttack attack, Template shot)
    {
        var gun = Objects.New($"{attack}Gun").With(new FurnaceWeapon { Attack = attack });
        return gun.With(new ProjectileWeaponInitializer { Pooler = gun.Add(new SimplePool { Builder = shot, Size = 0 }) });
    }

    static SceneObject Shot(string name, Mesh look, float radius, float seconds)
    {
        var shot = Shots.OfEnemy(Objects.New(name), new Projectile(), Shots.Flame, radius, seconds);

        // Neighbours in a volley would all hit at once.
        shot.GrantGrace();
        return shot.BurningOut(Part("Look", look));
    }
}

/// <summary>Says at which of the numbered attacks the weapon beside it is used.</summary>
sealed class FurnaceWeapon : Component
{
    public FurnaceAttack Attack;
}
