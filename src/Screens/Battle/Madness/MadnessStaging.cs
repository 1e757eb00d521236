using static Content.Rig;

namespace Screens;

/// <summary>What a battle scene needs for madness, and how often its hazards come.</summary>
static class MadnessStaging
{
    /// <summary>The robot sees all within the lit radius and next to nothing beyond the dark one. The pulse doubles both.</summary>
    const float LitRadius = 3.2f, DarkRadius = 6.4f;

    /// <summary>Past the corners of the widest window.</summary>
    const float SheetRadius = 150;

    const int SheetSides = 32;

    static readonly Colour Night = Colour.Hex(0x060714, 0.96f);

    static readonly Mesh Sheet = Mesh(m => m.Washed(Fading, () => m.Round(SheetSides, () =>
    {
        float[] radii = [LitRadius, .. Enumerable.Range(1, 4).Select(step => float.Lerp(LitRadius, DarkRadius, step / 4f)), SheetRadius];
        var (left, right) = (Vector3.Forward.XZ, Vector3.FromYaw(360f / SheetSides).XZ);
        foreach (var (inner, outer) in radii.Zip(radii.Skip(1))) m.Sheet(Night, [left * inner, left * outer, right * outer, right * inner]);
    })));

    static readonly Mesh Stars = Mesh(m => m.Round(3, () => m.Extrude(
        new Paint(Colour.Hex(0xE08CFF), Glow: 0.6f), new(0, 0, 1.55f),
        [.. Enumerable.Range(0, 10).Select(corner => Vector3.FromYaw(36 * corner).XZ * (corner % 2 == 0 ? 0.55f : 0.26f))],
        depth: 0.12f, Forwards)));

    static readonly AnimationGraph Reeling =
        new(AnimationClip.Loop("Reel", 1.1f).Turn("Stars", Beat.Roll, y: 360).Turn("Orbit", Beat.Sway, z: 14));

    /// <summary>Every battle has these pools, and most never use them.</summary>
    public static List<EnemyPoolSizeOverride> HazardPoolSizes => [.. Hazards.All.Select(kind => new EnemyPoolSizeOverride(kind.Type, 1))];

    public static SceneObject Manager()
    {
        var manager = Objects.New(nameof(MadnessManager));
        return manager.With(new MadnessManager
        {
            Config = Assets.Load<MadnessConfig>(GameTables.Madness),
            KamikazePooler = manager.Add(new SimplePool { Builder = KamikazeBomb.Explosion, Size = 0 }),
        });
    }

    /// <summary>The first hazard of each kind comes after its cooldown, and shows within five seconds.</summary>
    public static MadnessEnforcer Enforcer(EnemySpawnContext spawns, InputManager input) => BattleSetup.Place(new MadnessEnforcer
    {
        SpawnContext = spawns,
        InputManager = input,
        Darkness = Darkness(),
        VertigoSign = Objects.New("Vertigo").Inactive().With(new Animator { Graph = Reeling })
            .Holding(Objects.New("Orbit").At(0, 1.7f).Holding(Part("Stars", Stars))),
        StormBatch = 2,
        StormCooldown = 3.8f,
        SniperBatch = 1,
        SniperCooldown = 3.6f,
        WormCooldown = 4,
        ExtendedEnemies = [.. Hazards.All.Select(kind => new EnemyTypeTemplatePair(kind.Type, Assets.Load<Template>(kind.Address)))],
    });

    static DarknessOverlay Darkness()
    {
        var sheet = Part("Sheet", Sheet, new() { Translucent = true, CastsShadow = false }).Turned(-90, 0, 0).Require<MeshView>();
        sheet.SortingLayer = "UI";
        return Objects.New("Darkness").Inactive().Holding(sheet.Object)
            .Add(new DarknessOverlay { Sheet = sheet, FadeInDuration = 1.2f, ScaleDuration = 1.4f, ScaleCooldown = 2.2f });
    }

    static Colour Fading(Vector3 point) =>
        Colour.White.WithAlpha(Ease.InOutSine.At(Maths.InverseLerp(LitRadius, DarkRadius, point.Length())));
}
