namespace Game;

/// <summary>Summons allies where it is aimed, or at the spawner.</summary>
public sealed class SpawnCharacterPerformer : AimedPerformer
{
    public required CharacterSpawner CharacterSpawner;
    public float MaxDistance;

    protected override float Reach => MaxDistance;

    public override void Initialize() => CharacterSpawner.Initialize();
    public override void QuickPerform() => CharacterSpawner.Spawn(Vector3.Zero);

    protected override void PerformAt(Vector3 point) => CharacterSpawner.Spawn(point);
}
