using ActionKit;
using Game;

namespace Content;

/// <summary>The orders that the fire golem's brain gives to its furnaces, be they one or three.</summary>
sealed class FurnaceCrew : Script
{
    /// <summary>
    /// For one, two and three living furnaces: each takes the fire of the fallen and lands nearer, the last on the robot itself.
    /// </summary>
    static readonly (float Size, float Distance)[] ByCount = [(1, 0.1f), (0.88f, 5.5f), (0.78f, 6.5f)];

    /// <summary>Where three arrive, so that none hides another from the camera.</summary>
    static readonly Vector3[] Lineup = [new(-3.6f, 0, -0.5f), new(0, 0, 2.2f), new(3.6f, 0, -0.5f)];

    /// <summary>How much farther apart their doors throw them.</summary>
    const float Scattered = 1.5f;

    /// <summary>How long that throw takes to scatter them.</summary>
    const float ScatterSeconds = 0.3f;

    /// <summary>By <see cref="FurnaceAttack"/>: when its warning, its blows and its end come.</summary>
    public EveryNSecondsBossElementAttack[] Rhythms = [];

    /// <summary>How it ends that came alone, and how three do.</summary>
    public FeedbackPlayer LoneDeath = null!, TriosDeath = null!;

    readonly List<BossElementAttack> started = [];

    public bool CameAlone { get; private set; }

    /// <summary>All attacks that were started last are over.</summary>
    public bool IsIdle => started.TrueForAll(attack => attack.IsEnded);

    SingleControlMultiBoss Boss => field ??= Require<SingleControlMultiBoss>();
    IEnumerable<Furnace> Furnaces => Boss.SpawnedElements.Select(element => element.Require<Furnace>());

    public bool Can(FurnaceAttack attack) => attack == FurnaceAttack.Slam || Furnaces.Any(furnace => furnace.Has(attack));

    public void Arrive()
    {
        CameAlone = Boss.SpawnedElements.Count == 1;
        Require<HealthFeedbacks>().Death = CameAlone ? LoneDeath : TriosDeath;
        foreach (var (furnace, place) in Furnaces.Zip(CameAlone ? [Vector3.Zero] : Lineup))
        {
            // Beyond the fence nobody could ever hurt it.
            furnace.Transform.Position = Terrain.NearestOpen(Transform.Position + place, Furnace.Radius);
            furnace.Arrive(CameAlone);
        }

        Resize();
        Expose(false);
        if (CameAlone) Boss.SetElementsTrigger("Arrive");
        else foreach (var (element, pose) in Boss.SpawnedElements.Zip(FireGolemModel.Stacked)) element.SetAnimatorTrigger(pose);
    }

    /// <summary>After an arrival, a roar or a leap.</summary>
    public void Release()
    {
        Expose(true);
        foreach (var furnace in Furnaces) furnace.Release();
    }

    /// <summary>Starts those of the attacks for which a furnace is left.</summary>
    public void Start(params FurnaceAttack[] attacks)
    {
        started.Clear();
        started.AddRange(attacks.Where(Can).Select(attack => Rhythms[(int)attack]));
        started.ForEach(attack => attack.StartAttack());
    }

    public void LoseDoors()
    {
        Furnace[] furnaces = [.. Furnaces.OrderBy(furnace => furnace.Transform.Position.X)];
        if (furnaces.Length == 0) return;
        Vector3[] places = [.. CameAlone ? furnaces.Select(furnace => furnace.Transform.Position) : Scattering(furnaces)];
        BossBody.Turn(furnaces, places);
        Boss.SetElementsTrigger("Roar");
        foreach (var (furnace, place) in furnaces.Zip(places))
        {
            furnace.LoseDoor();
            furnace.Transform.TweenPosition(place, ScatterSeconds).BindTo(furnace.Object);
        }
    }

    public void TakeOff()
    {
        Expose(false);
        Boss.SetElementsTrigger("Leap");
        foreach (var furnace in Furnaces) furnace.TakeOff();
    }

    /// <summary>While they are out of sight: puts them over their places round the robot, and lets them fall.</summary>
    public void Regroup()
    {
        if (Boss.SpawnedElements.Count == 0) return;
        var placer = Require<SandSnakeBossElementsPlacer>();
        placer.DistanceFromPlayer = ByCount[Boss.SpawnedElements.Count - 1].Distance;
        placer.PlaceBossElements();
        Resize();
        Start(FurnaceAttack.Slam);
    }

    protected override void OnCreated()
    {
        foreach (var (number, rhythm) in Rhythms.Index())
        {
            rhythm.StartAttackEvent.Add(() => Boss.StartPerformAttack(number));
            rhythm.AttackEvent.Add(() => Boss.PerformAttack(number));
            rhythm.EndAttackEvent.Add(() => Boss.EndPerformAttack(number));
        }
    }

    /// <summary>They come to stand as they did when they arrived.</summary>
    static IEnumerable<Vector3> Scattering(Furnace[] furnaces)
    {
        var middle = furnaces.Aggregate(Vector3.Zero, (sum, furnace) => sum + furnace.Transform.Position) / furnaces.Length;
        return (furnaces.Length == 2 ? [Lineup[0], Lineup[2]] : Lineup).Take(furnaces.Length)
            .Select(place => Terrain.NearestOpen(middle + Scattered * place));
    }

    void Resize()
    {
        foreach (var furnace in Furnaces) furnace.Resize(ByCount[Boss.SpawnedElements.Count - 1].Size);
    }

    // The boss's own bar says all there is to say about a single furnace.
    void Expose(bool exposed)
    {
        Boss.SetInvulnerable(!exposed);
        Boss.SetElementsHealthBarVisible(exposed && !CameAlone);
    }
}
