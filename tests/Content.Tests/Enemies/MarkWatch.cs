using Game;

namespace Content.Tests;

/// <summary>Times every red mark that comes to lie under the robot, and notes those that give too little time to leave.</summary>
sealed class MarkWatch(EnemyDuel duel, float robotSpeed)
{
    /// <summary>Seconds before a player begins to walk.</summary>
    const float Reaction = 0.2f;

    /// <summary>A hit this shortly before a mark goes was the blow that it announced.</summary>
    const float Lingering = Warnings.SpotLingers + 0.05f;

    /// <summary>A mark that has lain this long is ground that hurts: a hit in it is not the blow of another mark.</summary>
    const float PoolAge = 2.5f;

    const int Ways = 16;
    const float Stride = 0.1f;

    /// <summary>Those that lie there already, such as pools of fire, were not seen to come and are not timed.</summary>
    readonly Dictionary<GroundMark, (float Since, float WayOut)> shown =
        Announcements.ToDictionary(mark => mark, _ => (float.NegativeInfinity, 0f));

    /// <summary>A way under way was announced before, or belongs to a shot that is seen itself.</summary>
    static List<GroundMark> Announcements => EnemyDuel.Marks.FindAll(mark => mark.Get<MarkedWay>() is null);

    int hits = duel.Hits;
    float hitAt = float.NegativeInfinity;

    public List<string> Unfair { get; } = [];

    public void Look()
    {
        if (duel.Hits > hits && !StandsInPool()) hitAt = Clock.Now;
        hits = duel.Hits;
        var marks = Announcements;
        foreach (var mark in marks)
        {
            var (since, wayOut) = shown.GetValueOrDefault(mark, (Clock.Now, 0));
            shown[mark] = (since, MathF.Max(wayOut, WayOut(mark, BattleTest.Robot.Transform.Position)));
        }

        foreach (var gone in shown.Keys.Except(marks).ToList())
        {
            shown.Remove(gone, out var mark);
            bool wasItsBlow = Clock.Now - hitAt < Lingering && hitAt > mark.Since && !IsLaneOfDash(gone);
            float seconds = (wasItsBlow ? hitAt : Clock.Now) - mark.Since;
            float needed = Reaction + mark.WayOut / robotSpeed;
            if (mark.WayOut > 0 && seconds < needed && !duel.IsGone)
                Unfair.Add($"\"{gone.Object}\" gave {seconds:0.00} s for a way of {mark.WayOut:0.0}, which takes {needed:0.00} s.");
        }
    }

    /// <summary>A dash begins when its lane has gone, so an earlier hit came from something else, such as a mine.</summary>
    static bool IsLaneOfDash(GroundMark mark) =>
        Objects.All<DashContext>().Exists(dash => mark.Object.IsWithin(dash.DashIndicator.Object));

    bool StandsInPool() =>
        shown.Any(mark => Clock.Now - mark.Value.Since > PoolAge && EnemyDuel.Covers(mark.Key, BattleTest.Robot.Transform.Position));

    static float WayOut(GroundMark mark, Vector3 from)
    {
        float distance = 0;
        while (Enumerable.Range(0, Ways).All(way => EnemyDuel.Covers(mark, from + Vector3.FromYaw(way * 360f / Ways) * distance)))
            distance += Stride;
        return distance;
    }
}
