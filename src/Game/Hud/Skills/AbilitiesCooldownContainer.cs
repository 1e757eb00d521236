using ActionKit;

namespace Game;

/// <summary>A row with one timer for each of the robot's cards that fires at an interval.</summary>
public sealed class AbilitiesCooldownContainer : Script, IBusListener<LevelEvent>
{
    public required CardAbilityConfig CardsConfig;

    /// <summary>Has an <see cref="AbilityCooldownView"/> on its root.</summary>
    public required Template ViewTemplate;
    public required Transform ViewsRoot;

    /// <summary>The badge by which a card is known; unset, all look as the template does.</summary>
    public Converter<Card, Sprite>? PlateOf;

    readonly Dictionary<string, AbilityCooldownController> shown = [];
    List<AbilityCooldownView> views = [];
    CharacterCardsContainer? cards;

    public void OnBusEvent(LevelEvent e)
    {
        if (e is not { Kind: LevelEventKind.SpawnComplete, Character: { } robot }) return;
        LetGo();
        cards = robot.Get<CharacterCardsContainer>();
        Follow();
    }

    public void HandleAdded(IAbility ability)
    {
        if (shown.ContainsKey(ability.Id) || (ability as ICanHaveCooldownTarget)?.GetCooldownTarget() is not { } timer) return;
        if (CardsConfig.Find(ability.Id) is not { } known) return;
        var view = views.Find(spare => !spare.Object.Active);
        if (view is null) views.Add(view = Objects.Create<AbilityCooldownView>(ViewTemplate, ViewsRoot.Object));
        view.Initialize(known.MetaData.ImageReference, LifeToken);
        if (PlateOf is not null) view.Plate?.Sprite = PlateOf(known);
        (shown[ability.Id] = new(view, timer)).Initialize();
    }

    public void HandleRemoved(IAbility ability)
    {
        if (shown.Remove(ability.Id, out var controller)) controller.Dispose();
    }

    protected override void OnCreated()
    {
        views = ViewsRoot.AllInChildren<AbilityCooldownView>(inactiveToo: true);
        foreach (var view in views) view.Object.Active = false;
    }

    protected override void OnActivated()
    {
        LevelBus.Add(this);
        Follow();
    }

    protected override void OnDeactivated()
    {
        LevelBus.Remove(this);
        LetGo();
    }

    // Asks anew each time: the HUD is hidden during the very choice that adds a card.
    void Follow()
    {
        if (!cards.IsLive()) return;
        cards.OnAbilityApplied += HandleAdded;
        cards.OnAbilityRemoved += HandleRemoved;
        foreach (var ability in cards.GetAbilities()) HandleAdded(ability);
    }

    void LetGo()
    {
        cards?.OnAbilityApplied -= HandleAdded;
        cards?.OnAbilityRemoved -= HandleRemoved;
        foreach (var controller in shown.Values) controller.Dispose();
        shown.Clear();
    }
}
