/*
 * Builds ordinary enemies by chaining steps onto a body: first how it moves and attacks, then its
 * cry, and last AsEnemy with its type and drops. Spider and fire mage take ready-made behaviours,
 * while the golem and the champion spider spell out a cycle of moves.
 */
using ActionKit;
using Game;
using static Content.Answers;
using static Game.PickableItemType;

namespace Content;

/// <summary>The regular enemies of all lands, and what they drop with what chance in a hundred.</summary>
public static class RegularEnemies
{
    /// <summary>
    /// The chances are percentages, so 0.5f means one heal in 200 spiders on average.
    /// </summary>
    public static SceneObject Spider() => EnemyBody.Spider().Chasing().Crying("spider-squeak")
        .AsEnemy(ConcreteEnemyType.Spider, new(XP, 100), new(Heal, 0.5f), new(XpMagnet, 1), new(Bomb, 0.6f));

    public static SceneObject FireMage() => EnemyBody.FireMage().Shooting().Crying("flame-out")
        .AsEnemy(ConcreteEnemyType.FireMage, new(XP, 100), new(Heal, 4), new(Bomb, 3));

    /// <summary>Plods up to the robot, lifts both fists and brings them down on the ground before it.</summary>
    public static SceneObject Golem()
    {
        const float Radius = 0.95f, BlowRadius = 1.8f, BlowAhead = 1.3f, Warning = 0.8f;
        var golem = EnemyBody.Build(GolemModel.Build(Brood.Coat), Colour.Hex(Brood.Coat.Stone), height: 2.5f, Radius).Biting();
        var blow = golem.Zone("Blow", BlowRadius, ahead: BlowAhead, push: 14);
        // The mark sits on the blow's own object with the same radius, so moving or resizing the
        // blow moves the warning too.
        var warning = new TelegraphAction
        {
            Mark = blow.Object.Add(Warnings.Mark(MarkShape.Circle, BlowRadius, visible: false)), Seconds = Warning,
            Feedback = golem.Playing(Sound("stone-grind")),
        };
        var strike = new StrikeAction { Zone = blow, Feedback = golem.Playing(Warnings.Quake(BlowRadius)) };
        // Warning times both the telegraph and the state around it, so the strike follows as the
        // mark's time runs out.
        return golem.Cycling(
                Moves.Approach(BlowAhead + BlowRadius * 0.8f),
                Moves.For(Warning, warning, Moves.Pose("Charge")),
                Moves.Do(strike, Moves.Pose("Attack")),
                Moves.Rest(0.7f))
            .Crying("stone-crumble")
            .AsEnemy(ConcreteEnemyType.Golem, new(BigXP, 100), new(Heal, 10), new(XpMagnet, 10));
    }

    /// <summary>Marks a lane, rushes down it and gets its breath back.</summary>
    public static SceneObject ChampionSpider()
    {
        const float Size = 1.8f, DashFrom = 6;
        // Size scales the model and the body's radius together; the height of 2 below is a
        // separate number and does not follow it.
        var figure = SpiderModel.Champion(Brood.Coat).Scaled(EnemyBody.SpiderScale * Size);
        var champion = EnemyBody.Build(figure, Colour.Hex(Brood.Coat.Royal), height: 2, EnemyBody.UsualRadius * Size).Biting();
        // Dash yields several moves, which are spread into the cycle between the approach and the
        // rest.
        return champion.Cycling([Moves.Approach(DashFrom), .. champion.Dash("Rush"), Moves.Rest(0.9f), Moves.Stalk(2)])
            .Crying("spider-squeak", pitch: 0.55f)
            .AsEnemy(ConcreteEnemyType.ChampionSpider, new(BigXP, 100), new(Heal, 100), new(XpMagnet, 100));
    }
}
