using ActionKit;

namespace Game;

/// <summary>Summons a skill's allies; those that are still out are summoned anew.</summary>
public sealed class CharacterSpawner : Component
{
    const float Nowhere = 1e-10f;

    /// <summary>Has a <see cref="Character"/> and a <see cref="PooledObject"/> on its root.</summary>
    public required Template CharacterTemplate;

    public Vector3 SpawnOffset;

    /// <summary>The skill's card writes that of its level here.</summary>
    public CharacterSpawnData Data = new(SpawnCount: 0, LifeTime: 0, SpawnRadius: 0, new());

    public FeedbackPlayer? OnSpawnFeedback;

    readonly EntitySpawner<Character> spawner = new();
    readonly SimpleCharacterConfigurator configurator = new();

    /// <summary>Some are out.</summary>
    public bool HasAllies => spawner.Pooler.Live()?.Objects.Any(static ally => ally.Active) ?? false;

    public void Initialize() => spawner.Initialize(CharacterTemplate, recycleActive: true);

    /// <param name="position">Zero stands for its own.</param>
    public void Spawn(Vector3 position)
    {
        OnSpawnFeedback?.Play();
        if (position.LengthSquared() < Nowhere) position = Transform.Position;
        var allies = spawner.SpawnEntities(position + SpawnOffset, Data.SpawnCount, Data.LifeTime, Data.SpawnRadius);
        foreach (var (i, ally) in allies.Index())
        {
            configurator.Configure(ally, Data.CharacterData);
            ally.Get<PartingShot>()?.Followers = i;
        }
    }
}

/// <summary>How many allies appear, for how many seconds, and on how wide a circle.</summary>
public sealed record CharacterSpawnData(int SpawnCount, float LifeTime, float SpawnRadius, CharacterData CharacterData);
