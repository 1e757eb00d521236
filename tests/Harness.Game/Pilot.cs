using ActionKit;
using Game;

namespace Harness;

/// <summary>A simple player: keeps away from enemies, their shots and the walls, collects what lies about, and takes what is offered.</summary>
public sealed class Pilot(Hands hands)
{
    /// <summary>Frames between two decisions: about a person's reaction.</summary>
    const int Reaction = 10;
    /// <summary>How many directions are weighed, and how far each is followed.</summary>
    const int Ways = 16;
    const float Stride = 2.5f;
    /// <summary>What is farther off is no worry.</summary>
    const float Wariness = 6;

    readonly List<Vector3> dangers = [], treats = [];
    Vector2 heading;

    /// <summary>False for one who answers the popups but never touches the stick.</summary>
    public bool Steers { get; set; } = true;

    /// <summary>Plays until it has happened.</summary>
    public void PlayUntil(Func<bool> done, float mostSeconds = 600)
    {
        EngineTest.PlayUntil(() => done() || !Act(), mostSeconds);
        hands.State.LeftStick = Vector2.Zero;
        hands.Release(Key.MouseLeft);
    }

    bool Act()
    {
        hands.Release(Key.MouseLeft);
        if (Clock.Frame % Reaction != 0) return true;

        hands.State.LeftStick = Vector2.Zero;
        if (Clock.Scale == 0) Answer();
        else if (Steers && LevelManager.Player is { IsDead: false } robot) hands.State.LeftStick = heading = Steer(robot);
        return true;
    }

    void Answer()
    {
        if (Objects.All<Button>().Find(button => button.Reacts && button.IsReachable && IsAnswer(button)) is not { } answer) return;
        hands.State.Pointer = answer.TouchPoint;
        hands.Hold(Key.MouseLeft);
    }

    static bool IsAnswer(Button button) => button.Object.Name.Contains("Card");

    Vector2 Steer(Character robot)
    {
        Look(robot);
        var (place, best, bestWorth) = (robot.Transform.Position, Vector2.Zero, Worth(robot.Transform.Position));
        for (int i = 0; i < Ways; i++)
        {
            var (x, z) = MathF.SinCos(i * MathF.Tau / Ways);
            Vector3 way = new(x, 0, z);
            if (Physics.Ray(place + Vector3.Up, way, Content.GameLayers.Walls) is { Distance: < Stride }) continue;

            // Holding the course is worth a little, or two equal ways would have it dither between them.
            float worth = Worth(place + way * Stride) + Worth(place + way * Stride / 2) - Worth(place) + 0.05f * Vector2.Dot(heading, new(x, z));
            if (worth > bestWorth) (best, bestWorth) = (new(x, z), worth);
        }
        return best;
    }

    void Look(Character robot)
    {
        dangers.Clear();
        dangers.AddRange(Objects.First<EnemySpawnContext>()!.EntityCounter.AliveEntities.Select(enemy => enemy.Transform.Position));
        dangers.AddRange(Objects.All<Projectile>().Where(shot => shot.Object.Layer == Content.GameLayers.EnemyShot)
            .SelectMany(shot => new[] { shot.Transform.Position, shot.Transform.Position + shot.Velocity * 0.4f }));
        treats.Clear();
        treats.AddRange(Objects.All<PickableItem>().Select(item => item.Transform.Position));
    }

    float Worth(Vector3 place)
    {
        float worth = -0.02f * place.Flat.Length(), nearestTreat = 20;
        foreach (var danger in dangers) worth -= 4 * MathF.Pow(MathF.Max(0, 1 - (danger - place).Flat.Length() / Wariness), 2);
        foreach (var treat in treats) nearestTreat = MathF.Min(nearestTreat, (treat - place).Flat.Length());
        return worth - 0.15f * nearestTreat;
    }
}
