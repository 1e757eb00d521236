using ActionKit;

namespace Game;

/// <summary>Keeps the robot's place, its share of health, its level and its cards, with those it is just choosing from.</summary>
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

        public string? FindFault() => CurrentHealth > 0 && MaxHealth > 0 ? null : "expected a living robot.";
    }

    protected override SaveData Capture()
    {
        var (health, levels) = (Require<Health>(), Require<LeveledCharacter>());
        var cards = Get<CharacterCardsContainer>()?.GetAbilitiesSaveData() ?? [];
        return new()
        {
            Position = Transform.Position,
            CurrentHealth = health.Current,
            MaxHealth = health.Maximum,
            Level = levels.CurrentLevel,
            ExperiencePoints = levels.ExperiencePoints,
            Abilities = [.. cards.Select(card => new AbilitySaveData { Id = card.Id, Level = card.Level })],
            RemainingLevelUps = levels.RemainingLevelUps,
            Dealt = Objects.First<ICardsChoice>()?.Dealt,
        };
    }

    protected override void Apply(SaveData saved)
    {
        var health = Require<Health>();
        Transform.Position = saved.Position;
        health.Current = saved.CurrentHealth / saved.MaxHealth * health.Maximum;
        Get<CharacterCardsContainer>()?.Restore(saved.Abilities?.ConvertAll(card => (card.Id, card.Level)) ?? []);
        Objects.First<ICardsChoice>()?.Dealt = saved.Dealt;
        Require<LeveledCharacter>().Restore(saved.Level, saved.ExperiencePoints, saved.RemainingLevelUps);
    }
}
