using ActionKit;

namespace Game;

/// <summary>Summons allies where it is aimed. Without aim they come to the robot's target, or to the spawner if it has none.</summary>
public sealed class SpawnCharacterPerformer : AimedPerformer
{
    public required CharacterSpawner CharacterSpawner;
    public CharacterAutoAim? AutoAim;
    public float MaxDistance;

    protected override float Reach => MaxDistance;

    public override void Initialize() => CharacterSpawner.Initialize();

    public override void QuickPerform()
    {
        var place = Vector3.Zero;
        if (AutoAim is { Target: { } enemy, Transform.Position: var robot })
            place = robot + (enemy.Position - robot).Flat.Limited(MaxDistance);
        CharacterSpawner.Spawn(place);
    }

    protected override void PerformAt(Vector3 point) => CharacterSpawner.Spawn(point);
}
