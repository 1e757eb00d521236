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
    const uint Blue = 0x3C7CFF, Pale = 0xCFEBFF;

    static readonly Mesh Core = Mesh(m => m.Block(Paint.Glowing(White), Vector3.Zero, new(0.13f, 0.13f, 1.08f)));
    static readonly Mesh Sheath = Mesh(m => m.Block(Paint.Glowing(Blue), Vector3.Zero, new(0.3f, 0.3f, 1.15f)));
    static readonly Material Unshaded = new() { CastsShadow = false };

    // The sheath lies behind the core as the battle camera sees it, whichever way the piece is turned.
    static readonly Template Piece = new(() => Objects.New("Bolt")
        .Holding(Part("Core", Core, Unshaded).At(0, 0.2f), Part("Sheath", Sheath, Unshaded)));

    public static SceneObject Chain()
    {
        var chain = Objects.New("ChainLightning");
        var sparks = chain.Playing(Burst(Strike, Colour.White));
        return chain
            .With(new DamageSpot { DelayedDeactivation = Pause, OnStartFeedback = chain.Playing(Sound("lightning")) })
            .With(new ChainArcs { Piece = Piece, Source = new(1, 13, 2), Jaggedness = 0.8f, TargetFeedback = sparks });
    }

    public static SceneObject Sparks() => Layered("LightningStrike",
        Star(1.4f, 0.2f, Pale),
        Wave(1.6f, 0.18f, Pale),
        Streaks(6, width: 0.12f, speed: (4, 8), lift: (0, 6), Pale));
}
