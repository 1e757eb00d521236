namespace Game;

/// <summary>An action that leaves the aiming of its weapon to a performer, see <see cref="QuickPerformWeaponAction"/>.</summary>
public interface IQuickPerformSource
{
    Signal OnQuickPerform { get; }
}

/// <summary>Lets a card's action fire through its weapon's performer.</summary>
public sealed class QuickPerformInputHandler : AbilityQuickPerformInputHandler
{
    IQuickPerformSource? bound;
    bool initialized;

    /// <summary>Nothing while it has a source.</summary>
    public void Initialize(IQuickPerformSource source)
    {
        if (bound is not null) return;
        bound = source;
        source.OnQuickPerform.Add(QuickPerform);
        if (!initialized) AbilityPerformer?.Initialize();
        initialized = true;
    }

    public void Deinitialize()
    {
        bound?.OnQuickPerform.Remove(QuickPerform);
        bound = null;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Deinitialize();
    }

    void QuickPerform() => AbilityPerformer?.QuickPerform();
}
