/*
 * Sets up the plain forest spider as an enemy kind, both what stands in battle and what its icons
 * look like. Kind hands over Build and Portrait as callbacks and adds a desert icon through
 * Extras. Build takes the biting creature from Body and adds the chase, the death sound and the
 * fodder drops, so a change to Body also reaches Build.
 */
using Game;
using static Content.EnemyPortraits;
using static Content.IconArt;

namespace Content;

/// <summary>Comes in crowds, walks straight at the robot and bites.</summary>
public static class CommonSpider
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.Spider, "spider", "forest", Build, SpiderModel.Palettes, Portrait)
        {
            IsFodder = true,
            Extras = catalogue => catalogue.AddIcon("portraits/spider@desert", Scorpion),
        };

    /// <summary>From the model to its size in battle.</summary>
    public const float Scale = 1.1f;

    public static SceneObject Build() => Body().Chasing().WithDeathSound("spider-squeak")
        .AsEnemy(ConcreteEnemyType.Spider, Drops.Fodder);

    public static SceneObject Body() => EnemyBody
        .Build(SpiderModel.Build().Scaled(Scale), Colour.Hex(SpiderModel.Palettes[0].Main), height: 1.1f).Biting();

    /// <summary>
    /// The tier is the palette's place in the array plus one, so the second palette gives 2 and
    /// gets the spikes. A palette that is not in the array gives -1 + 1 = 0 and gets no bones.
    /// </summary>
    static IconArt Portrait(IconArt art, EnemyPalette palette) => Bones(art, tier: Array.IndexOf(SpiderModel.Palettes, palette) + 1)
        .Spider(EnemyPalette.SwatchOf(palette.Main)).Patch(Spokes(24, 16, 4, 3), Colour.Hex(palette.Trim));

    static IconArt Scorpion(IconArt art)
    {
        var palette = SpiderModel.Sandy.PaletteOf(TierType.Tier1);
        var (back, sting) = (EnemyPalette.SwatchOf(palette.Main), EnemyPalette.SwatchOf(palette.Trim));
        return art.Part("M34 0l-9 7 10 2z", sting, 0.6f).Rod("M31 14q11 0 10-7-1-4-6-3", 5, back).Spider(back);
    }

    /// <summary>The spikes of the second and the pincers of the third.</summary>
    static IconArt Bones(IconArt art, int tier) => tier switch
    {
        2 => art.Part("M21 13l3-11.5 3 11.5zM13 17l-3-11.5 8 8zM35 17l3-11.5-8 8z", Bone, 0.5f),
        3 => art.Part("M17 30q-12 5-1 17 0-9 6-12zM31 30q12 5 1 17 0-9-6-12z", Bone, 0.5f),
        _ => art,
    };
}
