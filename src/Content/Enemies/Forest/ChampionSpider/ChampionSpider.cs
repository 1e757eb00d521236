using Game;
using static Content.EnemyPortraits;
using static Game.PickableItemType;

namespace Content;

/// <summary>Marks a lane, rushes down it and gets its breath back.</summary>
static class ChampionSpider
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.ChampionSpider, "champion-spider", "forest", Build, Portrait);

    public static SceneObject Build()
    {
        const float Size = 1.8f, DashFrom = 6;
        var figure = SpiderModel.Champion().Scaled(CommonSpider.Scale * Size);
        var champion = EnemyBody.Build(figure, Colour.Hex(SpiderLordModel.Royal), height: 2, EnemyBody.UsualRadius * Size).Biting();
        return champion.Cycling([Moves.Approach(DashFrom), .. champion.Dash("Rush"), Moves.Rest(0.9f), Moves.Stalk(2)])
            .WithDeathSound("spider-squeak", pitch: 0.55f)
            .AsEnemy(ConcreteEnemyType.ChampionSpider, new(BigXP, 100), new(Heal, 100), new(XpMagnet, 100));
    }

    static IconArt Portrait(IconArt art) => art.Spider(Violet).Crown(19);
}
