using ActionKit;

namespace Game;

/// <summary>One generation of a crumbling boss.</summary>
/// <param name="Count">How many it begins with; from the second level on, into how many each of the level before falls.</param>
public sealed record MultiBossDivisionLevel(int Count, float Scale);

/// <summary>A boss whose elements fall into smaller ones as they die. Every level holds the same share of its health.</summary>
public sealed class CrumblingMultiBoss : MultiBoss<CrumblingMultiBossEnemyElement>
{
    public List<MultiBossDivisionLevel> BossDivisionLevels = [];

    /// <summary>How far from a dead element its pieces appear.</summary>
    public float SpawnOffset;

    /// <summary>With which they fly apart.</summary>
    public float KnockbackForce;

    readonly CrumbleRing ring = new();
    bool wasShielded;

    protected override string GetData(CrumblingMultiBossEnemyElement element) => element.Require<IStateRestorer>().GetData();

    protected override void SpawnInitialElements()
    {
        var saved = ElementsRestoreData ?? [];
        for (int i = 0; i < (saved.Count > 0 ? saved.Count : BossDivisionLevels[0].Count); i++)
        {
            var element = Take(Transform.Position);
            element.DivisionLevelIndex = 0;
            var restorer = i < saved.Count ? element.Get<IStateRestorer>() : null;
            restorer?.Restore(saved[i]);

            // The arena of a continued fight does not lie quite where it did.
            if (Objects.First<LocationFacade>()?.GetGround().IsInsideLocation(Cell.At(element.Transform.Position)) == false)
                element.Transform.Position = Transform.Position;
            SetUp(element, isRestored: restorer is not null);
        }
    }

    protected override void OnElementDead(CrumblingMultiBossEnemyElement dead)
    {
        int next = dead.DivisionLevelIndex + 1, count = BossDivisionLevels.ElementAtOrDefault(next)?.Count ?? 0;
        for (int i = 0; i < count; i++)
        {
            var (place, direction) = ring.PlaceOf(i, count, dead.Transform.Position, SpawnOffset);
            var piece = Take(place);
            piece.DivisionLevelIndex = next;
            SetUp(piece, isRestored: false);
            piece.Get<CharacterMotor>()?.Impact(direction, KnockbackForce);
        }
    }

    // While the arriving boss takes no damage, what its elements lost would be missing from its bar.
    protected override void OnFrame(float dt)
    {
        base.OnFrame(dt);
        if (Health.Invulnerable == wasShielded) return;
        wasShielded = Health.Invulnerable;
        foreach (var element in SpawnedElements) element.Health.Invulnerable = wasShielded;
    }

    void SetUp(CrumblingMultiBossEnemyElement element, bool isRestored)
    {
        int level = element.DivisionLevelIndex = Math.Clamp(element.DivisionLevelIndex, 0, BossDivisionLevels.Count - 1);
        float health = Stats.GetHealth() / BossDivisionLevels.Count;
        for (int i = 0; i <= level; i++) health /= BossDivisionLevels[i].Count;
        TierStats.InvokeAdditionalInitialization(element.Require<Character>());
        element.Transform.LocalScale = new(BossDivisionLevels[level].Scale);
        element.Health.Invulnerable = Health.Invulnerable;
        Release(element, health, isRestored ? element.Health.Current : health);
    }
}

/// <summary>An element that knows how often it has been split.</summary>
public sealed class CrumblingMultiBossEnemyElement : MultiBossEnemyElement
{
    /// <summary>0 for those that the boss begins with.</summary>
    public int DivisionLevelIndex;
}

/// <summary>Finds the places round a dead enemy at which its pieces appear.</summary>
sealed class CrumbleRing
{
    const float PieceRadius = 1;
    const int MostHits = 10;

    readonly RayHit[] hits = new RayHit[MostHits];

    /// <summary>The centre itself where something is in the way.</summary>
    public (Vector3 Place, Vector3 Direction) PlaceOf(int index, int count, Vector3 centre, float offset)
    {
        var direction = Direction(index, count);
        bool isBlocked = Physics.SweepSphere(centre, PieceRadius, direction, offset, LayerSet.All, hits, triggers: false) > 0;
        return (isBlocked ? centre : centre + direction * offset, direction);
    }

    /// <summary>One of that many even directions; the first is along x.</summary>
    public static Vector3 Direction(int index, int count)
    {
        var (sine, cosine) = MathF.SinCos(MathF.Tau * index / count);
        return new(cosine, 0, sine);
    }
}
