using ActionKit;
using Game;
using static Content.Feedbacks;

namespace Content;

/// <summary>The ring on the floor out of which an enemy comes.</summary>
static class SpawnMark
{
    const float Seconds = 0.9f, Radius = 0.95f;

    public static readonly Template Template = new(() =>
    {
        var mark = Objects.New("SpawnMark").WithFillingCircle(Radius, Seconds).With(new PooledObject());
        return mark.With(new EnemySpawnPoint
        {
            TimeToSpawn = Seconds,
            SpawnFeedback = mark.Playing(Burst(BattleEffects.Puff, Warnings.Dust, height: 0.3f)),
        });
    });
}
