/*
 * Tests fixtures of the field that kill or report whoever meets them: danger zones, the depth
 * limit, kill zones and detectors. Each test puts one fixture beside one or two characters and
 * checks both who is affected and who is not.
 */
using ActionKit;

namespace Game.Tests;

public class FixtureTests : EffectsTest
{
    /// <summary>
    /// Activation and waiting take 1 s each. Having caught somebody adds the delay of 1 s, hence 2
    /// and 3.
    /// </summary>
    [Theory, InlineData(false, 2), InlineData(true, 3)]
    public void A_danger_zone_lasts_longer_when_it_has_caught_somebody(bool caught, float seconds)
    {
        var (health, touch) = (new Health(), new TouchDamage());
        Objects.New("Zone").With(health).With(touch)
            .With(new DetectableArea { ActivationTime = 1, WaitTime = 1, DelayIfDetected = 1, Health = health, DamageOnTouch = touch });
        // The catch comes at 1.5 s, after activation and before the end. The next two spans stop
        // 0.1 s before and 0.1 s after the expected end.
        Play(1.5f);
        if (caught) touch.HitDamageable.Raise(health);
        Play(seconds - 1.6f);
        Assert.False(health.IsDead);
        Play(0.2f);
        Assert.True(health.IsDead);
    }

    /// <summary>
    /// The limit itself is deadly: -15 kills and -14.9 does not.
    /// </summary>
    [Theory, InlineData(-15, true), InlineData(-14.9f, false)]
    public void Whoever_falls_too_deep_dies_as_nobodys_kill(float height, bool dies)
    {
        Objects.New("Observer").Add<CharacterHeightObserver>();
        var enemy = Enemy();
        enemy.Health!.Revive();
        enemy.Transform.Position = Vector3.Up * height;
        Step();
        Assert.Equal((dies, dies), (enemy.IsDead, enemy.Health.Killer == Killer.NonPlayer));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_kill_zone_for_enemies_spares_a_boss(bool isBoss)
    {
        // The two enemies differ only in the BossType component, so that alone must spare the
        // boss.
        var enemy = Cast.Spawn(() => isBoss ? Cast.Enemy().With(new BossType()) : Cast.Enemy());
        Objects.New("Pit").With(new SphereCollider { IsTrigger = true, Radius = 3 })
            .With(new SimpleEnemyKillZone { TargetLayers = Cast.Enemies });
        Play(0.2f);
        Assert.Equal(!isBoss, enemy.IsDead);
    }

    [Fact]
    public void A_detector_tells_only_of_its_layers_coming_and_going()
    {
        List<string> heard = [];
        var detector = Objects.New("Gate").With(new SphereCollider { IsTrigger = true, Radius = 3 })
            .Add(new ObjectDetector { TargetLayers = Cast.Enemies });
        detector.ObjectEntered.Add(who => heard.Add($"in {who.Layer}"));
        detector.ObjectExited.Add(who => heard.Add($"out {who.Layer}"));
        // Both visitors begin within the radius of 3, and the factor of 20 takes both out. The
        // player on the other layer must leave no entry.
        Character[] visitors = [Enemy(x: 1), Cast.Spawn(() => Cast.Player(), x: -1)];
        Play(0.2f);
        foreach (var visitor in visitors) visitor.Transform.Position *= 20;
        Play(0.2f);
        Assert.Equal([$"in {Cast.EnemyLayer}", $"out {Cast.EnemyLayer}"], heard);
    }
}
