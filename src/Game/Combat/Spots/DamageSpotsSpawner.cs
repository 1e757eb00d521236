using ActionKit;

namespace Game;

/// <summary>Drops volleys of one kind of damage spot. Spots that live when it is disabled see out their time.</summary>
public sealed class DamageSpotsSpawner : Script
{
    const int PoolSize = 3;

    /// <summary>Has a <see cref="DamageSpot"/> on its root.</summary>
    public Template DamageSpotTemplate = null!;

    public SimplePool Pooler = null!;

    readonly List<DamageSpot> spots = [];
    readonly List<int> lives = [];

    /// <summary>Called before the first volley.</summary>
    public void Initialize()
    {
        Pooler.Builder = DamageSpotTemplate;
        Pooler.ShareWaiting = true;
        Pooler.NestPooled = true;
        Pooler.Size = PoolSize;
        Pooler.MayGrow = true;
        Pooler.Fill();
    }

    /// <param name="offset">From its own position to the point round which the volley falls.</param>
    public void Spawn(DamageVolley data, Vector3 offset)
    {
        ForgetEnded();
        if (data.Spawner is null) return;

        int first = spots.Count;
        data.Spawner.Spawn(Pooler, Transform, offset, spots);
        for (int i = first; i < spots.Count; i++)
        {
            spots[i].Initialize(data.Damage, data.DamageSpotBehaviour);
            lives.Add(spots[i].Life);
        }
        if (data.ContinuesBehaviour is { } onwards && IsRunning) Run(onwards.Run(spots, Transform));
    }

    protected override void OnDeactivated()
    {
        StopAll();
        spots.Clear();
        lives.Clear();
    }

    // Being active is not enough: the pool is shared, and another spawner may have taken the spot since.
    void ForgetEnded()
    {
        for (int i = spots.Count - 1; i >= 0; i--)
        {
            if (spots[i].Life == lives[i]) continue;
            spots.RemoveAt(i);
            lives.RemoveAt(i);
        }
    }
}
