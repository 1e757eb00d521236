using ActionKit;
using Game;
using static Harness.BattleTest;

namespace Benchmarks;

/// <summary>What the feel of one battle is made of. Times are seconds of fighting, without the pauses.</summary>
sealed record RunLog
{
    public float Seconds { get; set; }
    public float BossCame { get; set; }
    /// <summary>When the robot would have died. It is mended instead, so that every run shows the whole land.</summary>
    public List<float> Falls { get; init; } = [];
    /// <summary>Damage taken in each wave and from the boss on, in whole robots.</summary>
    public List<float> Harm { get; init; } = [];
    /// <summary>The same by what dealt it.</summary>
    public Dictionary<string, float> HarmBy { get; init; } = [];
    public List<float> Cards { get; init; } = [];
    public float? Evolved { get; set; }
    /// <summary>At each second.</summary>
    public List<int> Alive { get; init; } = [];
    /// <summary>Collected until each second.</summary>
    public List<int> Experience { get; init; } = [];
    /// <summary>By kind and tier.</summary>
    public Dictionary<string, int> Kills { get; init; } = [];
    public int OneHitKills { get; set; }

    public bool IsWon => Falls.Count == 0;
}

/// <summary>Keeps the <see cref="RunLog"/> of the battle that has begun.</summary>
sealed class RunRecorder : IBusListener<DamageTakenEvent>
{
    readonly float start = Clock.Now;
    readonly Health robot = Robot.Health!;
    readonly EnemySpawnContext spawns = Spawns;
    int experience;

    public RunRecorder()
    {
        var level = robot.Require<LeveledCharacter>();
        level.OnLevelUp += _ => Log.Cards.Add(Now);
        level.OnXpAdded += amount => experience += amount;
        spawns.OnBossSpawned += _ => Log.BossCame = Now;
        robot.DamageTaken.Add(Suffer);
        LevelBus.Add(this);
    }

    public RunLog Log { get; } = new();

    float Now => Clock.Now - start;

    public void Watch()
    {
        Log.Seconds = Now;
        if (Log.Alive.Count > Now) return;
        Log.Alive.Add(spawns.EntityCounter.Count);
        Log.Experience.Add(experience);
        if (Log.Evolved is null && Player.HasEvolution) Log.Evolved = Now;
    }

    public void OnBusEvent(DamageTakenEvent hit)
    {
        if (hit.Health.Current > 0 || hit.Health.Get<EnemyTypeMarker>() is not { } marker) return;
        string kind = marker.Tier == TierType.Tier1 ? $"{marker.type}" : $"{marker.type} {marker.Tier - TierType.Tier1 + 1}";
        Log.Kills[kind] = Log.Kills.GetValueOrDefault(kind) + 1;
        if (hit.Amount >= hit.Health.Maximum) Log.OneHitKills++;
    }

    void Suffer(DamageTakenEvent hit)
    {
        int stretch = Math.Max(0, spawns.CurrentStageIndex) + (Log.BossCame > 0 ? 1 : 0);
        while (Log.Harm.Count <= stretch) Log.Harm.Add(0);
        Log.Harm[stretch] += hit.Amount / robot.Maximum;
        string source = hit.Instigator is { } dealer ? dealer.InParents<EnemyTypeMarker>()?.type.ToString() ?? dealer.Name : "";
        Log.HarmBy[source] = Log.HarmBy.GetValueOrDefault(source) + hit.Amount / robot.Maximum;
        if (robot.Current > 0) return;
        Log.Falls.Add(Now);
        robot.Current = robot.Maximum;
    }
}
