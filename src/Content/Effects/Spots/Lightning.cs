/*
 * Builds the chain lightning spot and the effect that shows where it strikes. Chain gives its
 * object a DamageSpot for the damage and the sound, and a ChainArcs that gets Piece to draw the
 * bolt with and the sparks as its target feedback. The sparks are found by the name in Strike,
 * under which Sparks has to be registered.
 */
using Game;
using static Content.Feedbacks;
using static Content.Rig;
using static Content.Sprays;

namespace Content;

/// <summary>A bolt that comes down from the sky and jumps on through the crowd. Give it a chain.</summary>
static class Lightning
{
    public const string Strike = "effects/lightning-strike";

    /// <summary>Seconds between two bolts of one spot.</summary>
    const float Pause = 0.45f;

    /// <summary>
    /// Must stay above Sheath, whose builder reads it: static fields are set in the order of the
    /// text.
    /// </summary>
    static readonly WeaponStyle Style = WeaponStyle.Lightning;

    static readonly Mesh Core = Mesh(m => m.Block(Paint.Glowing(White), Vector3.Zero, new(0.13f, 0.13f, 1.08f)));
    static readonly Mesh Sheath = Mesh(m => m.Block(Paint.Glowing(Style.Deep), Vector3.Zero, new(0.3f, 0.3f, 1.15f)));
    static readonly Material Unshaded = new() { CastsShadow = false };

    // The sheath lies behind the core as the battle camera sees it, whichever way the piece is turned.
    static readonly Template Piece = new(() =>
    {
        // The stages of the cores meet without gap or overlap, and so do those of the sheaths, so
        // each stage from 1 to 5 shows one of either. Stage 3, for example, has HotCore in
        // WideSheath. Change a limit only together with its neighbour's.
        var bolt = Objects.New("Bolt").Holding(
            Part("Core", Core, Unshaded).At(0, 0.2f).Scaled(0.6f, 0.6f, 1).FromStage(1, until: 2),
            Part("HotCore", Core, Unshaded).At(0, 0.25f).Scaled(1.2f, 1.2f, 1).FromStage(3),
            Part("Sheath", Sheath, Unshaded).Scaled(0.7f, 0.7f, 1).FromStage(1, until: 1),
            Part("WideSheath", Sheath, Unshaded).Scaled(1.1f, 1, 1).FromStage(2, until: 3),
            Part("BroadSheath", Sheath, Unshaded).Scaled(1.6f, 1.1f, 1).FromStage(4),
            Part("Fork", Core, Unshaded).At(0.3f, 0.2f, 0.1f).Turned(0, 50, 0).Scaled(0.6f).FromStage(5));
        return bolt.Growing(Style);
    });

    public static SceneObject Chain()
    {
        // Made without SpotParts.Spot, it has no "Reach" child, so SpotParts.Scorches cannot be
        // used on it.
        var chain = Objects.New("ChainLightning");
        var sparks = chain.Playing(Burst(Strike, Colour.White));
        return chain
            .With(new DamageSpot { DelayedDeactivation = Pause, OnStartFeedback = chain.Playing(Sound("lightning")) })
            .With(new ChainArcs { Piece = Piece, Height = 1.6f, Source = new(1, 13, 2), Jaggedness = 0.8f, TargetFeedback = sparks });
    }

    public static SceneObject Sparks() => Layered("LightningStrike",
        Light(size: 3, life: 0.25f, Style.Main, strength: 0.25f),
        Stain(size: 1.3f, life: 5, Colour.Hex(Soot, 0.14f), most: 24),
        Star(1.4f, 0.2f, Style.Main),
        Wave(1.6f, 0.18f, Style.Main),
        Streaks(5, width: 0.12f, speed: (4, 8), lift: (0, 6), Style.Main));
}
