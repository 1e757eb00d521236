/*
 * Puts together the forest's enemies, each from a body, a way of fighting, a sound and its enemy
 * type. The spider and the fire mage use ready-made behaviour, while the golem and the champion
 * spider go through a list of moves again and again. AsEnemy closes each chain.
 */
using ActionKit;
using Game;
using static Content.Answers;

namespace Content;

/// <summary>The regular enemies of the forest.</summary>
public static class ForestEnemies
{
    public static SceneObject Spider() => EnemyBody.Spider().Chasing().Crying("spider-squeak").AsEnemy(ConcreteEnemyType.Spider);

    public static SceneObject FireMage() => EnemyBody.FireMage().Shooting().Crying("flame-out").AsEnemy(ConcreteEnemyType.FireMage);

    /// <summary>Plods up to the robot, lifts both fists and brings them down on the ground before it.</summary>
    public static SceneObject Golem()
    {
        // The blow's centre lies 1.3 ahead and its radius is 1.8, so it reaches 1.3 + 1.8 = 3.1
        // from the golem.
        const float Radius = 0.95f, BlowRadius = 1.8f, BlowAhead = 1.3f, Warning = 0.8f;
        var golem = EnemyBody.Build(GolemModel.Build(), Colour.Hex(GolemModel.Stone), height: 2.5f, Radius).Biting();
        var blow = golem.Zone("Blow", BlowRadius, ahead: BlowAhead, push: 14);
        // The mark is a child of the blow's zone and has its radius, so it shows the very ground
        // that will be hit.
        var warning = new TelegraphAction
        {
            Mark = blow.Object.Add(Warnings.Mark(MarkShape.Circle, BlowRadius, visible: false)), Seconds = Warning,
            Feedback = golem.Playing(Sound("stone-grind")),
        };
        var strike = new StrikeAction { Zone = blow, Feedback = golem.Playing(Warnings.Quake(BlowRadius)) };
        // It stops at 1.3 + 1.8 * 0.8 = 2.74, which is 0.36 inside its reach, so a small step back
        // does not clear the blow.
        return golem.Cycling(
                Moves.Approach(BlowAhead + BlowRadius * 0.8f),
                Moves.For(Warning, warning, Moves.Pose("Charge")),
                Moves.Do(strike, Moves.Pose("Attack")),
                Moves.Rest(0.7f))
            .Crying("stone-crumble").AsEnemy(ConcreteEnemyType.Golem);
    }

    /// <summary>Marks a lane, rushes down it and gets its breath back.</summary>
    public static SceneObject ChampionSpider()
    {
        const float Size = 1.8f, DashFrom = 6;
        // Size scales the figure and the body's radius alike; change one alone and the champion no
        // longer fits its outline.
        var figure = SpiderModel.Champion().Scaled(EnemyBody.SpiderScale * Size);
        var champion = EnemyBody.Build(figure, Colour.Hex(SpiderModel.Royal), height: 2, EnemyBody.UsualRadius * Size).Biting();
        // Dash gives several moves, which are spread into the round between the approach and the
        // rest.
        return champion.Cycling([Moves.Approach(DashFrom), .. champion.Dash("Rush"), Moves.Rest(0.9f), Moves.Stalk(2)])
            .Crying("spider-squeak", pitch: 0.55f).AsEnemy(ConcreteEnemyType.ChampionSpider);
    }
}
