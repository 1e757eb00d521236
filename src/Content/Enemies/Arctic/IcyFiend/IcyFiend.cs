/*
 * Declares the icy fiend and puts it together: the figure comes from IcyFiendModel, the burst at
 * death from Shatter, and the bite, chase and drops from shared extensions. Kind hands over both
 * palettes, and Portrait draws the ruff by the same test as the mesh.
 */
using Game;
using static Content.EnemyPortraits;
using static Engine.Tone;

namespace Content;

/// <summary>Tiptoes at the robot and jabs. The first tier dies into six shards; the second is a chip that just breaks.</summary>
static class IcyFiend
{
    public static readonly EnemyKind Kind = new(ConcreteEnemyType.IcyFiend, "icy-fiend", "arctic", Build, IcyFiendModel.Palettes, Portrait)
    {
        IsFodder = true,
        Extras = AddSounds,
    };

    /// <summary>
    /// Shattering is applied whatever the tier, as the tier is looked up at death, in Shatter.
    /// </summary>
    public static SceneObject Build() => EnemyBody
        .Build(IcyFiendModel.Build(), Colour.Hex(IcyFiendModel.Palettes[0].Main), height: 1.7f, radius: 0.5f)
        .Biting()
        .Chasing()
        .Shattering()
        .WithDeathSound("ice-chink")
        .AsEnemy(ConcreteEnemyType.IcyFiend, Drops.Fodder);

    /// <summary>
    /// "ice-shatter" is not the fiend's death sound: the heart plays it when it bursts, and the ice
    /// golem when it dies.
    /// </summary>
    static void AddSounds(Catalogue catalogue)
    {
        catalogue.AddCrowd("ice-chink", -31, Noise(0.02f, 0.6f).HighPass(3000), Sine(2100, 0.11f).Fm(2.76f, 1.2f, 0.05f));
        catalogue.AddCrowd("ice-shatter", -24,
            Noise(0.16f, 1.1f).BandPass(4200, 1800), Sine(1560, 0.2f, 0.6f).Fm(2.76f, 2, 0.1f),
            Sine(2490, 0.14f, 0.4f).After(0.04f), Sine(3100, 0.12f, 0.3f).After(0.09f));
    }

    /// <summary>
    /// The legs and the ruff come first so that the body covers their inner ends.
    /// </summary>
    static IconArt Portrait(IconArt art, EnemyPalette palette)
    {
        var tip = EnemyPalette.SwatchOf(palette.Trim);
        art.Rod("M20 34l-2 10M28 34l2 10", 2.2f, Soot);
        if (IcyFiendModel.HasRuff(palette))
            art.Part("M17 22L5 15l8 13-9 5 14 1zM31 22l12-7-8 13 9 5-14 1z", EnemyPalette.SwatchOf(palette.Glow), 0.5f);
        else art.Part("M18 24L8 15l5 15zM30 24l10-9-5 15z", tip, 0.5f);
        return art.Part("M18.5 15h11L35 29 24 40 13 29z", EnemyPalette.SwatchOf(palette.Main), 1)
            .Part("M24 3l5.5 12h-11z", tip, 0.6f)
            .Patch("M16.5 23l6 2.5-1 3.5-4-1zM31.5 23l-6 2.5 1 3.5 4-1z", Amber, 0.5f);
    }
}
