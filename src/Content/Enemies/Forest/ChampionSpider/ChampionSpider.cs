/*
 * Builds a scaled-up spider that repeats one cycle: it approaches to within DashFrom, plays the
 * steps that Dash returns, rests and stalks. Build spreads those steps into the list, so their
 * order there is the order of the fight. Venom supplies the blasts for its death.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>Marks a lane, rushes down it and gets its breath back.</summary>
static class ChampionSpider
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.ChampionSpider, "champion-spider", "forest", Build, SpiderModel.ChampionPalettes, Portrait);

    public static SceneObject Build()
    {
        const float Size = 1.8f, DashFrom = 6;
        var figure = SpiderModel.Champion().Scaled(CommonSpider.Scale * Size);
        // The radius grows by the same Size as the figure, so that body and looks stay in step.
        var champion = EnemyBody
            .Build(figure, Colour.Hex(SpiderModel.ChampionPalettes[0].Main), height: 2, EnemyBody.UsualRadius * Size).Biting();
        return champion.Cycling([Moves.Approach(DashFrom), .. champion.Dash("Rush"), Moves.Rest(0.9f), Moves.Stalk(2)])
            .DyingAsChampion(SpiderLordModel.Crown, Venom()).WithDeathSound("spider-squeak", pitch: 0.55f)
            .AsEnemy(ConcreteEnemyType.ChampionSpider, Drops.Champion);
    }

    /// <summary>It lies on its back and bursts into drops of what was in its fangs.</summary>
    static Feedback[] Venom()
    {
        const int Splashes = 7;
        return
        [
            .. Enumerable.Range(0, Splashes).SelectMany(drop =>
            {
                // Spaces the drops evenly on a ring of radius 2.3, 360 / 7 = 51.4 degrees apart.
                // The float 360f keeps the division from being cut to whole degrees.
                var place = Vector3.FromYaw(360f * drop / Splashes) * 2.3f;
                return new[]
                {
                    BossBlasts.At(BattleEffects.Scorch, Crowns.ForestJewel, 1.1f, place),
                    BossBlasts.At(BattleEffects.Pop, Crowns.ForestJewel, 0.9f, place + Vector3.Up * 0.4f),
                };
            }),
            BossBlasts.At(BattleEffects.Bang, SpiderModel.ChampionPalettes[0].Trim, 1.4f, Vector3.Up),
        ];
    }

    static IconArt Portrait(IconArt art, EnemyPalette palette) => art.Spider(EnemyPalette.SwatchOf(palette.Main)).Crown(19);
}
