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
        var champion = EnemyBody.Build(figure, Colour.Hex(SpiderLordModel.Royal), height: 2, EnemyBody.UsualRadius * Size).Biting();
        return champion.Cycling([Moves.Approach(DashFrom), .. champion.Dash("Rush"), Moves.Rest(0.9f), Moves.Stalk(2)])
            .DyingAsChampion(SpiderLordModel.Crown).WithDeathSound("spider-squeak", pitch: 0.55f)
            .AsEnemy(ConcreteEnemyType.ChampionSpider, Drops.Champion);
    }

    static IconArt Portrait(IconArt art, EnemyPalette palette) => art.Spider(EnemyPalette.SwatchOf(palette.Main)).Crown(19);
}
