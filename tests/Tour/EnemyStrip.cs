using ActionKit;
using Game;

namespace Tour;

/// <summary>One life of an enemy on one sheet: close up, and then each of its moments at the size at which it is played.</summary>
sealed class EnemyStrip(EnemyDuel duel, EnemyCamera camera, bool isBoss)
{
    /// <summary>Seconds into a state of its brain at which that is photographed.</summary>
    const float IntoState = 0.45f;

    /// <summary>How far the robot is moved towards its first place in each frame of a lull.</summary>
    const float StepBack = 0.07f;

    const int MostPicturesOfRound = 9;

    readonly int width = isBoss ? 500 : 400, height = isBoss ? 400 : 320;
    readonly HashSet<string> taken = [];
    readonly Vector3 home = BattleTest.Robot.Transform.Position;
    ContactSheet sheet = null!;

    Brain? Brain => duel.Bodies.Select(body => body.Get<Brain>()).FirstOrDefault(brain => brain is not null);

    public void Save(string folder, string name)
    {
        using (sheet = new(width, height, columns: 4))
        {
            duel.Spawn();
            if (isBoss) Follow("arrival", 0.5f, 0.35f, 0.9f);
            else if (duel.Enemy.Get<Emergence>() is { } emergence)
            {
                duel.Enemy.Transform.Position = home + new Vector3(-4, 0, 3);
                emergence.ShowIfSeen();
                Follow("appears in view", 0.1f, 0.12f, 0.15f);
            }
            duel.Run(0.75f);
            sheet.Add("close", camera.CloseUp());
            Follow("coming", 1);
            Round("", seconds: isBoss ? 20 : 10);
            if (duel.Hits == 0) Round("provoked ", seconds: 0);
            if (duel.IsGone) duel.Spawn();
            EnemyDuel.Shoot(0.05f);
            Follow("hit", 0.03f);
            if (isBoss)
            {
                duel.WearDown(0.495f);
                Round("below half: ", seconds: 22);
                sheet.Add("close, changed", camera.CloseUp());
            }

            if (!duel.IsHazard && duel.WearDown(0)) Follow("death", DeathMoments());
            sheet.Save(folder, name);
        }
    }

    /// <summary>What stays after its death has an end of its own.</summary>
    float[] DeathMoments() => isBoss ? [0.9f, 1.5f, 0.5f]
        : duel.Enemy.Get<Health>() is { RemovalDelay: > 0 } ? [0.1f, 0.2f, 0.2f, 0.08f, 0.08f, 0.1f, 0.7f]
        : [0.1f, 0.3f];

    /// <param name="seconds">None to walk at it until it hurts.</param>
    void Round(string prefix, float seconds)
    {
        int hits = duel.Hits, most = taken.Count + MostPicturesOfRound;
        duel.Watch = () =>
        {
            if (taken.Count >= most) return;
            string state = prefix + Brain?.State?.Name;
            bool walks = Brain?.State?.Actions.Exists(action => action is MoveToTargetAction or WanderAction) ?? false;
            bool rests = Brain?.State?.Actions is [StopAction, InvokeAction];
            if (duel.Hits > hits && !(isBoss && (walks || rests))) Take($"{state}: the robot is hit");
            else if (Brain?.TimeInState >= IntoState && !walks && !rests) Take(state);
            else if (EnemyDuel.Marks.Exists(mark => mark.ShownMaterial.Fill is > 0.5f and < 0.6f)) Take(state);
            hits = duel.Hits;

            // Blows would drive the robot into a corner.
            var robot = BattleTest.Robot.Transform;
            if (isBoss && (walks || rests)) robot.Position = Vector3.MoveTowards(robot.Position, home, StepBack);
        };
        if (seconds > 0) duel.RunUntil(() => duel.IsGone, seconds);
        else duel.Provoke(standSeconds: 0, passes: 4);
        duel.Watch = null;
    }

    /// <param name="waits">Seconds before each picture.</param>
    void Follow(string moment, params float[] waits)
    {
        foreach (var (index, wait) in waits.Index())
        {
            duel.Run(wait);
            Take(waits.Length > 1 ? $"{moment} {index + 1}" : moment);
        }
    }

    void Take(string moment)
    {
        if (taken.Add(moment)) sheet.Add(moment, camera.AsPlayed(width, height));
    }
}
