namespace Screens;

/// <summary>A row with one timer for each of the robot's cards that fires at an interval.</summary>
public sealed class AbilitiesCooldownContainer : Script, IBusListener<LevelEvent>
{
    static readonly Template ViewTemplate = new(AbilityCooldownView.Build);

    CardAbilityConfig config = null!;
    SceneObject row = null!;
    readonly Dictionary<string, AbilityCooldownController> shown = [];
    readonly List<AbilityCooldownView> views = [];
    CharacterCardsContainer? cards;

    /// <summary>The script that fills the row stands outside of it.</summary>
    public static SceneObject Build()
    {
        var row = Ui.Row(gap: 6).Named("Cooldowns").With(new GivesWay());
        BattleSetup.Place(new AbilitiesCooldownContainer { config = Assets.Load<CardAbilityConfig>(GameTables.Cards), row = row });
        return row;
    }

    /// <summary>None for a card without a timer.</summary>
    internal UiRect? PlaceOf(Card card) => shown.GetValueOrDefault(card.Id)?.Place;

    public void OnBusEvent(LevelEvent e)
    {
        if (e is not { Kind: LevelEventKind.SpawnComplete, Character: { } robot }) return;
        LetGo();
        cards = robot.Get<CharacterCardsContainer>();
        Follow();
    }

    protected override void OnActivated()
    {
        this.ListenToBus();
        Follow();
    }

    protected override void OnDeactivated() => LetGo();

    void HandleAdded(IAbility ability)
    {
        if (shown.ContainsKey(ability.Id) || (ability as ICanHaveCooldownTarget)?.GetCooldownTarget() is not { } timer) return;
        if (config.Find(ability.Id) is not { } known) return;
        var view = views.Find(spare => !spare.Object.Active);
        if (view is null) views.Add(view = Objects.Create<AbilityCooldownView>(ViewTemplate, row));
        view.Initialize(known, LifeToken);
        (shown[ability.Id] = new(view, timer)).Initialize();
    }

    void HandleRemoved(IAbility ability)
    {
        if (shown.Remove(ability.Id, out var controller)) controller.Dispose();
    }

    // Asks anew each time: the HUD is hidden during the very choice that adds a card.
    void Follow()
    {
        if (!cards.IsLive()) return;
        cards.OnAbilityApplied.Add(HandleAdded);
        cards.OnAbilityRemoved.Add(HandleRemoved);
        foreach (var ability in cards.GetAbilities()) HandleAdded(ability);
    }

    void LetGo()
    {
        cards?.OnAbilityApplied.Remove(HandleAdded);
        cards?.OnAbilityRemoved.Remove(HandleRemoved);
        foreach (var controller in shown.Values) controller.Dispose();
        shown.Clear();
    }
}
