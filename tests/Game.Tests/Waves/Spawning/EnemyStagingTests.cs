/*
 * Covers what surrounds an enemy's appearance: the shelter and cameras of a boss, and the return
 * of enemies that the robot has outrun. Tests add the components they need to the context's
 * object, call Prepare, which gives it a pool of dummies and no timeline, and then spawn by hand.
 */
namespace Game.Tests;

public class EnemyStagingTests : TimelineTest
{
    [Fact]
    public void A_boss_is_out_of_reach_while_it_is_shown_and_the_view_is_wider_until_its_death_was_shown()
    {
        var (own, view) = (Objects.New("Boss").Add(new VirtualCamera()), Objects.New("Robot").Add(new VirtualCamera { FieldOfView = 40 }));
        var follow = Context.Object.Add(new BossCameraFollow { Camera = own });
        Context.Object
            .With(new BossEntranceShelter { CameraFollow = follow })
            .With(new BossCameraZoom { Camera = view, BossCameraFollow = follow });
        Prepare();

        Context.SpawnBoss(ConcreteEnemyType.SpiderLord, TierType.Tier1);
        Play(1.9f);
        // During the entrance the boss is on layer 0 instead of the enemy layer and his own camera
        // is current.
        Assert.Equal((true, 0, own), (Boss!.Invulnerable, Boss.Object.Layer, VirtualCamera.Current));
        Play(1.5f);
        // By 3.4 seconds the entrance is over, and the robot's view has widened from 40 to 50.
        Assert.Equal((false, Cast.EnemyLayer, view, 50), (Boss.Invulnerable, Boss.Object.Layer, VirtualCamera.Current, view.FieldOfView));

        Boss.Kill();
        Play(2.9f);
        // The boss's camera shows his death first; the view is back, at 40, by 4.4 seconds after
        // it.
        Assert.Same(own, VirtualCamera.Current);
        Play(1.5f);
        Assert.Equal((view, 40), (VirtualCamera.Current, view.FieldOfView));
    }

    [Fact]
    public void An_outrun_enemy_comes_back_ahead_of_the_robot_but_a_boss_does_not()
    {
        // Both enemies start at X -30, beyond the allowed 25. The spider must turn up on the
        // positive side, while the boss keeps his place.
        Context.Object.Add(new EnemyRespawn { MaxDistanceToPlayer = 25, RespawnDistance = 7 }).Initialize(Field.Ground);
        Prepare();
        foreach (var type in new[] { ConcreteEnemyType.Spider, ConcreteEnemyType.SpiderLord })
            Context.Spawn(type, TierType.Tier1, new(-30, 0, type == ConcreteEnemyType.Spider ? 0 : 5), initialize: null);
        Play(2.1f);

        Assert.InRange(Alive[0].Transform.Position.X, 1, 13);
        Assert.Equal(-30, Alive[1].Transform.Position.X);
    }

    [Fact]
    public void Enemies_on_their_way_to_a_robot_in_a_corner_are_not_put_back_to_the_graves_they_came_from()
    {
        var churchyard = Objects.Create<ArcadeLocationFacade>(Assets.Load<Template>("locations/graveyard")).Ground;
        Context.Object.Add(new EnemyRespawn()).Initialize(churchyard);
        Prepare();
        Robot.Transform.Position = new(-38, 0, -26);
        for (int i = 0; i < 5; i++)
        {
            var grave = churchyard.EnemyPointSelector.GetSpawnPoint(new(20, 0, 15));
            // One unit beside the grave, so that being put back onto it would show as a change of
            // place.
            Context.Spawn(ConcreteEnemyType.Spider, TierType.Tier1, grave + Vector3.Right, initialize: null);
        }
        var places = Alive.Select(enemy => enemy.Transform.Position).ToList();
        Play(2.1f);

        Assert.Equal(places, Alive.Select(enemy => enemy.Transform.Position));
    }

    void Prepare()
    {
        var pooler = Context.Object.Add<EnemyPooler>();
        pooler.Initialize(new[] { ConcreteEnemyType.Spider, ConcreteEnemyType.SpiderLord }
            .Select(type => new EnemyTypeTemplatePair(type, new(() => Dummy(type)))));
        // With no spawn elements the context sends nobody by itself, so Alive holds just what a
        // test spawned, in that order.
        Context.Initialize(pooler, Field.Ground, new PlayerSpawnOrigin(), this, [], endTime: 1);
    }
}
