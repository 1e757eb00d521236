using ActionKit;
using Game;
using static Harness.BattleTest;

namespace Benchmarks;

/// <summary>What the feel of one battle is made of. Times are seconds of fighting, without the pauses.</summary>
sealed record RunLog
{
    /// <summary>Seconds in which a boss arrives and shows what he is.</summary>
    public const float Entrance = 8;

    /// <summary>The share of the robot's health up to which a blow only tickles.</summary>
    public const float Scratch = 0.03f;

    public float Seconds { get; set; }
    public float BossCame { get; set; }
    public string Boss { get; init; } = "";
    /// <summary>When the robot would have died. It is mended instead, so that every run shows the whole land.</summary>
    public List<float> Falls { get; init; } = [];
    /// <summary>Damage taken in each wave and from the boss on, in whole robots.</summary>
    public List<float> Harm { get; init; } = [];
    public List<Blow> Blows { get; init; } = [];
    public List<float> Cards { get; init; } = [];
    public float? Evolved { get; set; }
    /// <summary>When a card choice opened.</summary>
    public List<float> Menus { get; init; } = [];
    /// <summary>At each second.</summary>
    public List<int> Alive { get; init; } = [];
    /// <summary>At each second, from 0 for a crowd that stands all round the robot to 1 for one in a single direction.</summary>
    public List<float> Lean { get; init; } = [];
    /// <summary>That lay about when the boss came, and that lay outside his fence when he was ready to fight.</summary>
    public int Crystals { get; set; }
    public int CrystalsLost { get; set; }
    /// <summary>Collected until each second.</summary>
    public List<int> Experience { get; init; } = [];
    /// <summary>By kind and tier.</summary>
    public Dictionary<string, int> Kills { get; init; } = [];
    public int OneHitKills { get; set; }

    public bool IsWon => Falls.Count == 0;

    /// <summary>When the robot first felt one: the whole run, if it never did.</summary>
    public float FirstBlow => Blows.Find(blow => blow.Harm > Scratch)?.At ?? Seconds;
}

/// <param name="By">The kind of enemy, or what else the blow came from.</param>
/// <param name="Harm">In whole robots.</param>
sealed record Blow(float At, string By, float Harm);

/// <summary>Keeps the <see cref="RunLog"/> of the battle that has begun.</summary>
sealed class RunRecorder : IBusListener<DamageTakenEvent>
{
    readonly float start = Clock.Now;
    readonly Health robot = Robot.Health!;
    readonly EnemySpawnContext spawns = Spawns;
    readonly BattleGround ground = Objects.First<BattleGround>()!;
    int experience;
    bool isChoosing;

    public RunRecorder()
    {
        var level = robot.Require<LeveledCharacter>();
        level.OnLevelUp.Add(_ => Log.Cards.Add(Now));
        level.OnXpAdded.Add(amount => experience += amount);
        spawns.OnBossSpawned.Add(_ => (Log.BossCame, Log.Crystals) = (Now, CrystalsWhere(_ => true)));
        robot.Hit.Add(Suffer);
        LevelBus.Add(this);
    }

    public RunLog Log { get; } = new() { Boss = $"{Spawns.AllSpawnElements.OfType<BossSpawnElement>().First().Strategy.EnemyType}" };

    float Now => Clock.Now - start;

    public void Watch()
    {
        Log.Seconds = Now;
        bool wasChoosing = isChoosing;
        isChoosing = Clock.Scale == 0 && Objects.First<CardChoiceView>() is not null;
        if (isChoosing && !wasChoosing) Log.Menus.Add(Now);
        if (Log.Alive.Count > Now) return;
        Log.Alive.Add(spawns.EntityCounter.Count);
        Log.Lean.Add(Lean());
        if (Log.BossCame > 0 && Now < Log.BossCame + RunLog.Entrance) Log.CrystalsLost = CrystalsWhere(IsFencedOff);
        Log.Experience.Add(experience);
        if (Log.Evolved is null && Player.HasEvolution) Log.Evolved = Now;
    }

    public void OnBusEvent(DamageTakenEvent hit)
    {
        if (hit.Health.Current > 0 || hit.Health.Get<EnemyTypeMarker>() is not { } marker) return;
        string kind = marker.Tier == TierType.Tier1 ? $"{marker.Type}" : $"{marker.Type} {marker.Tier - TierType.Tier1 + 1}";
        Log.Kills[kind] = Log.Kills.GetValueOrDefault(kind) + 1;
        if (hit.Amount >= hit.Health.Maximum) Log.OneHitKills++;
    }

    static int CrystalsWhere(Func<Vector3, bool> isMeant) =>
        Objects.All<ExperiencePickable>().Count(crystal => isMeant(crystal.Transform.Position));

    bool IsFencedOff(Vector3 place) => !ground.IsInsideBossBoundary(Cell.At(place));

    float Lean()
    {
        var from = robot.Transform.Position;
        var directions = spawns.EntityCounter.AliveEntities.ConvertAll(enemy => (enemy.Transform.Position - from).Flat.Normalized);
        return directions.Count == 0 ? 0 : directions.Aggregate((sum, direction) => sum + direction).Length() / directions.Count;
    }

    void Suffer(DamageTakenEvent hit)
    {
        int stretch = Math.Max(0, spawns.CurrentStageIndex) + (Log.BossCame > 0 ? 1 : 0);
        while (Log.Harm.Count <= stretch) Log.Harm.Add(0);
        float harm = hit.Amount / robot.Maximum;
        Log.Harm[stretch] += harm;
        string source = hit.Instigator is { } dealer ? dealer.InParents<EnemyTypeMarker>()?.Type.ToString() ?? dealer.Name : "?";
        Log.Blows.Add(new(Now, source, harm));
        if (robot.Current > 0) return;
        Log.Falls.Add(Now);
        robot.Current = robot.Maximum;
    }
}
