/*
 * Defines the champion: a large body that cycles through approach, whirl, rest and stalking, and
 * that spawns common cactuses through CrumblingChampion when it dies. The buds exist twice, as a
 * mesh on the model and as pooled enemies, and ShedBuds hides the first as the second take over.
 * BudCount from the model sets the mesh, the pool and the spawn count alike.
 */
using ActionKit;
using Game;
using static Content.IconArt;

namespace Content;

/// <summary>Whirls down a long lane. Where it dies, its five buds fly off as cactuses and take aim all at once.</summary>
static class ChampionCactus
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.ChampionCactus, "champion-cactus", "desert", Build, ChampionCactusModel.Palettes, Portrait);

    const float WhirlsFrom = 7.5f;

    /// <summary>
    /// Buds are full common cactuses with their own brain, so a change to CommonCactus.Build
    /// changes them too.
    /// </summary>
    static readonly Template Bud = new(CommonCactus.Build);

    static SceneObject Build()
    {
        var colour = Colour.Hex(ChampionCactusModel.Palettes[0].Main);
        var champion = EnemyBody.Build(ChampionCactusModel.Build(), colour, height: 2.6f, radius: 1.15f).Biting();
        // Kept in a variable because the CactusBuds applier below must tune this very component.
        var buds = champion.Add(new CrumblingChampion
        {
            ElementPooler = champion.Add(new SimplePool { Builder = Bud, Size = ChampionCactusModel.BudCount, ShareWaiting = true }),
            SpawnCount = ChampionCactusModel.BudCount,
            SpawnOffset = 1.3f,
            KnockbackForce = 18,
        });
        return champion.Cycling([Moves.Approach(WhirlsFrom), .. champion.Dash("CactusWhirl"), Moves.Rest(1.3f), Moves.Stalk(1.8f)])
            .Tuned(new CrumblingEnemyApplier { Name = "CactusBuds", Target = buds })
            .Wire(CommonCactus.RollThroughCrowd)
            .Wire(ShedBuds)
            .DyingAsChampion(ChampionCactusModel.Crown, Blossom()).WithDeathSound("cactus-squish", pitch: 0.5f)
            .AsEnemy(ConcreteEnemyType.ChampionCactus, Drops.Champion);
    }

    /// <summary>For once it flowers all over: five petals round a yellow heart.</summary>
    static Feedback[] Blossom() =>
    [
        .. Enumerable.Range(0, 5).Select(petal => BossBlasts.At(
            BattleEffects.Bang, ChampionCactusModel.Palettes[0].Trim, 0.95f, Vector3.FromYaw(72 * petal) * 1.9f + Vector3.Up)),
        BossBlasts.At(BattleEffects.Bang, Crowns.Gold, 0.9f, Vector3.Up * 1.3f),
    ];

    static void ShedBuds(SceneObject champion)
    {
        // Buds is the part's name in ChampionCactusModel, and it must exist there. It is shown
        // again on revival, or a champion used a second time would come back bare.
        var (health, buds) = (champion.Require<Health>(), champion.Find("Buds")!);
        health.Died.AddFixed(_ => buds.Active = false);
        health.Revived.AddFixed(_ => buds.Active = true);
    }

    static IconArt Portrait(IconArt art, EnemyPalette palette)
    {
        // The buds stay first-tier green whatever the palette, as they do on the model.
        var bud = EnemyPalette.SwatchOf(CactusModel.Palettes[0].Main);
        return art
            .Part(Circle(9.5f, 22, 5.5f) + Circle(38.5f, 22, 5.5f), bud)
            .Part(Block(12, 13, 24, 29), EnemyPalette.SwatchOf(palette.Main), 10)
            .Part(Circle(10, 36, 6) + Circle(38, 36, 6) + Circle(24, 40, 5), bud)
            .Blossom(palette, 7.5f, 17, 4).Blossom(palette, 40.5f, 17, 4)
            .Blossom(palette, 7.5f, 32, 4).Blossom(palette, 40.5f, 32, 4).Blossom(palette, 24, 38, 4)
            .Scowl(26).Crown(17);
    }
}
