using ActionKit;

namespace Game;

/// <summary>
/// Keeps the robot's place, its share of health, its level and its cards, with those it is just choosing from; and how its skill, its gun
/// and what hastens it stood.
/// </summary>
public sealed class RobotStateRestorer : StateRestorer<RobotStateRestorer.SaveData>
{
    public sealed class SaveData : ISavedState
    {
        /// <summary>The most levels that a save is believed: more than any battle gives.</summary>
        const int MostLevels = 1000;

        public Vector3 Position;
        public float CurrentHealth, MaxHealth;
        [Within(1, MostLevels)] public int Level;
        public int ExperiencePoints;
        public List<AbilitySaveData>? Abilities;
        [Within(0, MostLevels)] public int RemainingLevelUps;
        public DealtCards? Dealt;

        /// <inheritdoc cref="ICardsChoice.ForcedChoices"/>
        [Within(0, MostLevels)] public int ForcedChoices;

        /// <summary>Seconds until it is charged. Neither this nor what follows is in the saves of earlier versions.</summary>
        public float SkillLeft;

        /// <summary>The rounds in the gun.</summary>
        public int? Loaded;

        /// <summary>Seconds left of each item that hastened it. No other buff ends by itself.</summary>
        public List<float>? HasteLeft;

        /// <inheritdoc cref="ShelterRobotOnRespawn.Left"/>
        [Within(0, 60)] public float Shelter;

        public string? FindFault() => CurrentHealth > 0 && MaxHealth > 0 ? null : "expected a living robot.";
    }

    Cooldown? Skill => InChildren<AbilityInputHandler>()?.Cooldown;
    Weapon? Gun => Get<WeaponHandler>()?.CurrentWeapon;

    protected override SaveData Capture()
    {
        var (health, levels) = (Require<Health>(), Require<LeveledCharacter>());
        var (cards, choice) = (Get<CharacterCardsContainer>(), Objects.First<ICardsChoice>());
        return new()
        {
            Position = Transform.Position,
            // The fallen are felled again by a FallenRecorder, unless they have been revived.
            CurrentHealth = health.IsDead ? health.Maximum : health.Current,
            MaxHealth = health.Maximum,
            Level = levels.CurrentLevel,
            ExperiencePoints = levels.ExperiencePoints,
            Abilities = cards?.GetAbilitiesSaveData()
                .ConvertAll(card => new AbilitySaveData { Id = card.Id, Level = card.Level, Progress = cards.ProgressOf(card.Id) }),
            RemainingLevelUps = levels.RemainingLevelUps,
            Dealt = choice?.Dealt,
            ForcedChoices = choice?.ForcedChoices ?? 0,

            // An ally that is still out won't come back, so the player may summon it again.
            SkillLeft = InChildren<CharacterSpawner>() is { HasAllies: true } ? 0 : Skill?.Left ?? 0,
            Loaded = Gun?.Loaded,
            HasteLeft = Get<CharacterBuffStats>()?.SecondsLeft,
            Shelter = Objects.First<ShelterRobotOnRespawn>()?.Left ?? 0,
        };
    }

    protected override void Apply(SaveData saved)
    {
        var (health, cards) = (Require<Health>(), saved.Abilities ?? []);
        Transform.Position = saved.Position;
        Get<CharacterAutoAim>()?.Forget();
        health.Current = saved.CurrentHealth / saved.MaxHealth * health.Maximum;
        health.Spare(SavedBattle.Grace);
        Get<CharacterCardsContainer>()?.Restore(
            cards.ConvertAll(card => (card.Id, card.Level)),
            cards.DistinctBy(card => card.Id).ToDictionary(card => card.Id, card => card.Progress));
        if (Objects.First<ICardsChoice>() is { } choice) (choice.Dealt, choice.ForcedChoices) = (saved.Dealt, saved.ForcedChoices);
        Require<LeveledCharacter>().Restore(saved.Level, saved.ExperiencePoints, saved.RemainingLevelUps);

        Skill?.Left = saved.SkillLeft;
        if (saved.Loaded is { } rounds) Gun?.Loaded = rounds;
        foreach (float seconds in saved.HasteLeft ?? []) Hasten(seconds);
        Objects.First<ShelterRobotOnRespawn>()?.Resume(saved.Shelter);
    }

    /// <summary>As long as is left of it, by what the item that did it says.</summary>
    void Hasten(float seconds) => ServiceLocator.GetManager<PickableItemsManager>().Config.PickableReferences
        .Select(AssetLoaderService.GetSceneObjectAsset)
        .FirstOrDefault(static item => item.Peek<PickableItemTypeMarker>()?.Type == PickableItemType.SpeedFireRateBuff)
        ?.Peek<BuffApplierPickable>()?.Apply(Object, seconds);
}
