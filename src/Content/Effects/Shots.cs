using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>What flies out of weapons. The player's shots glow in their weapon's colour, those of enemies red to orange.</summary>
public static class Shots
{
    public static readonly Colour Yellow = Colour.Hex(0xFFE25A), Flame = Colour.Hex(0xFF5224);

    /// <summary>The heart of an enemy's shot, which is red round it, with an edge of ink.</summary>
    public const uint Core = 0xFFF0B8;

    /// <summary>It is seen whole above any crowd, among bodies of its own colour.</summary>
    public static readonly Halo Hostile = new(Rim: Colour.Hex(0xFFD9B0), Over: Precedence.Figures);

    /// <summary>A streak that stays solid to its tip, so that it shows on light ground too.</summary>
    public static Trail Tracer(uint colour, float width, float seconds) =>
        new() { Colour = Colour.Hex(colour), Width = width, Life = seconds, ColourAlong = Sprays.Hues(Sprays.White) };

    /// <summary>Makes a shot with a trail leave it standing for a moment where it hits.</summary>
    public static SceneObject Lingering(this SceneObject shot)
    {
        shot.Require<Projectile>().ImpactFeedback!.Effects.Add(new AfterglowFeedback { Tint = shot.Require<Trail>().Colour });
        return shot;
    }

    /// <summary>Makes the object a shot that hurts and pushes enemies.</summary>
    /// <param name="colour">Of the sparks where it hits.</param>
    public static SceneObject OfPlayer(SceneObject shot, Projectile flight, Colour colour, float radius = 0.25f, float lifetime = 1) =>
        Flying(shot.OnLayer(GameLayers.PlayerShot), flight, GameLayers.Prey, colour, radius, lifetime);

    /// <summary>The same against the robot; a little smaller than it looks, so that a near miss is a miss.</summary>
    public static SceneObject OfEnemy(SceneObject shot, Projectile flight, Colour colour, float radius = 0.22f, float lifetime = 3)
    {
        shot.AsHostile();
        return Flying(shot.OnLayer(GameLayers.EnemyShot), flight, GameLayers.Players, colour, radius, lifetime).With(new FallsWithOwner());
    }

    /// <summary>Marks the ground that an enemy's shot has still to cross.</summary>
    /// <param name="most">Units ahead of it. 0 for one that keeps no course.</param>
    public static SceneObject MarkingItsWay(this SceneObject shot, float most = float.PositiveInfinity)
    {
        float width = Warnings.WidthOf(shot.Require<SphereCollider>().Radius);
        return shot.With(most > 0 ? MarkedWay.Strip(width) : MarkedWay.Circle(width / 2)).With(new ShotWay { Most = most });
    }

    public static SceneObject AsHostile(this SceneObject shot)
    {
        foreach (var part in shot.AllInChildren<MeshView>()) part.Material.Halo = Hostile;
        return shot;
    }

    static SceneObject Flying(SceneObject shot, Projectile flight, LayerSet targets, Colour colour, float radius, float lifetime)
    {
        flight.ObstacleLayers = GameLayers.Borders;
        flight.ImpactFeedback = shot.Playing(Burst(BattleEffects.Impact, colour));
        var touch = new TouchDamage
        {
            TargetLayers = targets, Knockback = KnockbackStyle.AddForce, KnockbackDirection = KnockbackDirection.Direction,
            KnockbackForce = new(0, 0, 4),
        };
        return shot
            .With(new SphereCollider { IsTrigger = true, Radius = radius })
            .With(new Health())
            .With(new PooledObject { Lifetime = lifetime })
            .With(touch)
            .With(new DamageZoneConnector { Zones = [new(touch)] })
            .With(flight);
    }
}
