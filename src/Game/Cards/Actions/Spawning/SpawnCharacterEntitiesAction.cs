using ActionKit;

namespace Game;

/// <summary>Summons allies round the robot, or sets up the spawner of the skill that does.</summary>
public sealed class SpawnCharacterEntitiesAction : DamagingAction<SpawnCharacterEntitiesModification>, IAbilityIdRequired
{
    const string EscortMark = "escort";

    /// <summary>May be left out by a card that never performs.</summary>
    public AssetRef<Template> CharacterReference;

    /// <summary>Each level's record also goes to the robot's spawner that is marked with the card's id.</summary>
    public bool ExistingSpawner;

    [Dormant] public CharacterOriginMode OriginMode;

    /// <summary>From the origin.</summary>
    public Vector3 Offset;

    /// <summary>The offset turns with the origin; allies appear where the robot aims, not on a circle; they stay beside it.</summary>
    [Dormant] public bool UseLocalDirection, AlignWithPlayerSight, FollowCharacter;

    /// <summary>Allies that are still out are summoned anew instead of being joined by more.</summary>
    public bool RecycleActive = true;

    /// <summary>The allies circle the origin.</summary>
    public bool RotateAroundCharacter;

    /// <summary>Degrees a second.</summary>
    public float RotationSpeed;

    readonly SimpleCharacterConfigurator configurator = new();
    EntitySpawner<Character>? spawner;
    string abilityId = "";

    Transform Origin => (OriginMode == CharacterOriginMode.Model ? Robot.Model?.Transform : null) ?? Robot.Transform;

    static bool IsEscort => CurrentRun.Record.LocationId?.Contains(EscortMark) == true;

    public void SetId(string id) => abilityId = id;

    public override void Apply()
    {
        if (CharacterReference.IsValid || !ExistingSpawner)
            (spawner = new()).Initialize(AssetLoaderService.GetSceneObjectAsset(CharacterReference), RecycleActive);
        TellMarkedSpawner();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        TellMarkedSpawner();
    }

    public override void Perform()
    {
        if (spawner is null) return;
        var (level, sight) = (CurrentModification, Robot.Ability<SteerableAutoAim>()?.TopPart);
        var centre = Origin.Position + (UseLocalDirection ? Origin.DirectionToWorld(Offset) : Offset);
        var allies = IsEscort
            ? spawner.SpawnEntitiesOnCargo(centre, sight, level.SpawnCount, level.LifeTime, level.SpawnRadius, AlignWithPlayerSight)
            : spawner.SpawnEntities(centre, sight, level.SpawnCount, level.LifeTime, level.SpawnRadius, AlignWithPlayerSight);
        foreach (var ally in allies) SetUp(ally);
    }

    public override void Remove() => spawner?.Remove();

    protected override SpawnCharacterEntitiesModification Clone(SpawnCharacterEntitiesModification record) => record.Clone();
    protected override void Scale(SpawnCharacterEntitiesModification clone, BaseStatsData stats) => clone.Data.SetBaseStats(stats);

    void SetUp(Character ally)
    {
        configurator.Configure(ally, CurrentModification.Data);
        if (FollowCharacter && ally.Get<FollowTarget>() is { } follow)
        {
            (follow.Target, follow.Offset) = (Origin, ally.Transform.Position - Origin.Position);
            follow.StartFollowing();
        }
        if (!RotateAroundCharacter) return;
        var orbit = ally.GetOrAdd<RotateAroundTarget>();
        orbit.SetTarget(Origin);
        orbit.RotationSpeed = RotationSpeed;
    }

    void TellMarkedSpawner()
    {
        if (!ExistingSpawner) return;
        var level = CurrentModification;
        AbilityMarker.On<SpawnCharacterMarker>(Robot, abilityId).CharacterSpawner.Data =
            new(level.SpawnCount, level.LifeTime, level.SpawnRadius, level.Data);
    }
}

/// <summary>Round what allies appear: the robot's root, which never turns, or its model.</summary>
public enum CharacterOriginMode
{
    Character = 0,

    // Dormant.
    Model = 1,
}

/// <summary>One level of <see cref="SpawnCharacterEntitiesAction"/>.</summary>
public sealed class SpawnCharacterEntitiesModification
{
    public int SpawnCount;

    /// <summary>Seconds.</summary>
    public float LifeTime;

    public float SpawnRadius;
    public CharacterData Data = new();

    public SpawnCharacterEntitiesModification Clone() => Copier.Copy(this);
}
