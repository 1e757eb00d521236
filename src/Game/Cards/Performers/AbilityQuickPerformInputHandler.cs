namespace Game;

/// <summary>An action that leaves the aiming of its weapon to a performer, see <see cref="UseWeaponAction.UseQuickPerform"/>.</summary>
public interface IQuickPerformSource
{
    event Action OnQuickPerform;
}

/// <summary>Joins a card's weapon to its performer.</summary>
public sealed class AbilityQuickPerformInputHandler : Script
{
    public IAbilityPerformer? AbilityPerformer;

    IQuickPerformSource? bound;
    bool initialized;

    /// <summary>Nothing while it has a source.</summary>
    public void Initialize(IQuickPerformSource source)
    {
        if (bound is not null) return;
        bound = source;
        source.OnQuickPerform += QuickPerform;
        if (!initialized) AbilityPerformer?.Initialize();
        initialized = true;
    }

    public void Deinitialize()
    {
        bound?.OnQuickPerform -= QuickPerform;
        bound = null;
    }

    public void Apply(List<IAbilityPerformerModule> modules) => AbilityPerformer?.Apply(modules);

    protected override void OnDestroyed()
    {
        AbilityPerformer?.Destroy();
        Deinitialize();
    }

    void QuickPerform() => AbilityPerformer?.QuickPerform();
}
