using ActionKit;
using Game;

namespace Content.Tests;

/// <summary>
/// Asks of every blow that falls on the robot whether the ground was marked there, and whether whoever dealt it lives. A plain touch
/// is no blow: who walks into an enemy sees what hurts.
/// </summary>
sealed class BlowWatch
{
    /// <summary>A mark goes in the frame in which its blow begins, and that hurts in the next.</summary>
    const int PicturesSeen = 2;

    /// <summary>So near to an edge nobody can tell: as far as shot and robot come within those pictures.</summary>
    const float Hair = 0.25f;

    readonly HashSet<TouchDamage> known = [];
    readonly Queue<List<RedGround>> seen = [];

    public BlowWatch() => Look();

    /// <summary>Those that no warning announced, or no living enemy dealt.</summary>
    public HashSet<string> Foul { get; } = [];

    public bool SawMarks { get; private set; }

    /// <summary>To be called after each frame.</summary>
    public void Look()
    {
        var marks = EnemyDuel.Marks;
        SawMarks |= marks.Count > 0;
        seen.Enqueue(marks.ConvertAll(mark => new RedGround(mark)));
        if (seen.Count > PicturesSeen) seen.Dequeue();
        foreach (var area in Objects.All<TouchDamage>(inactiveToo: true))
            if (area.TargetLayers.Has(GameLayers.Player) && known.Add(area)) area.HitDamageable.Add(victim => Judge(area, victim));
    }

    void Judge(TouchDamage area, Health victim)
    {
        if (victim != BattleTest.Robot.Health) return;
        var dealer = area.Owner.Live()?.Get<Character>() ?? area.InParents<Character>();
        bool isTouch = area.Object.Name == "Bite" && dealer?.MovementState.Current != MovementState.Dashing;
        bool burnsOnGround = area.InParents<LobbedFire>() is not null;
        if (dealer is { IsDead: true } && !burnsOnGround) Foul.Add($"\"{area.Object.Name}\" of a dead \"{dealer.Object.Name}\"");
        if (!isTouch && !WasMarked(victim.Transform.Position))
            Foul.Add($"\"{area.Object.Name}\" on unmarked ground");
    }

    bool WasMarked(Vector3 place) => seen.Any(marks => marks.Exists(mark =>
        mark.Covers(place) || Enumerable.Range(0, 8).Any(way => mark.Covers(place + Vector3.FromYaw(45 * way) * Hair))));
}
