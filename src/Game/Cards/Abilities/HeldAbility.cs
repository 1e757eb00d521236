using ActionKit;

namespace Game;

/// <summary>What passive and active abilities have in common: a level, and upgrades that wait until the ability has been applied.</summary>
public abstract class HeldAbility : IAbility, IBaseStatsScalable
{
    IBaseStatsSource? statsSource;
    int waitingUpgrades;

    public string Id { get; set; } = "";
    public int CurrentLevel { get; set; }
    public int MaxLevel { get; set; }

    protected IAbilityAction Action { get; private set; } = null!;
    protected bool IsApplied { get; private set; }

    public void SetBaseDamageSource(IBaseStatsSource source) => statsSource = source;

    public void Initialize(Card card, Character character, int level)
    {
        (Id, MaxLevel) = (card.Id, card.Ability.GetMaxLevel());
        CurrentLevel = Math.Max(1, Math.Min(level, MaxLevel));
        Prepare(card.Ability, character);
    }

    public void Apply()
    {
        Begin();
        IsApplied = true;
        for (; waitingUpgrades > 0; waitingUpgrades--) StepUp();
    }

    public void Upgrade()
    {
        CurrentLevel = Math.Min(CurrentLevel + 1, MaxLevel);
        if (IsApplied) StepUp();
        else waitingUpgrades++;
    }

    /// <summary>An ability that was never applied has nothing to take back.</summary>
    public void Remove()
    {
        if (!IsApplied) return;
        IsApplied = false;
        End();
    }

    protected abstract void Prepare(IAbilityData data, Character character);
    protected abstract void Begin();
    protected abstract void StepUp();
    protected abstract void End();

    /// <summary>Starts a copy of the action at that level; the levels from there to the ability's own follow when it is applied.</summary>
    protected void PrepareAction(IAbilityAction authored, Character character, int level)
    {
        Action = Copier.Copy(authored);
        (Action as IAbilityIdRequired)?.SetId(Id);
        if (statsSource is not null) (Action as IBaseStatsScalable)?.SetBaseDamageSource(statsSource);
        Action.Initialize(character, level);
        waitingUpgrades = CurrentLevel - level;
    }
}
