namespace Game;

/// <summary>Fires its weapon once, or has that done by the performer beside the weapon's marker, which picks the point.</summary>
public sealed class QuickPerformWeaponAction : UseWeaponAction, IQuickPerformSource
{
    public bool UseQuickPerform;

    QuickPerformInputHandler? inputHandler;

    public Signal OnQuickPerform { get; } = new();

    public override void Apply()
    {
        base.Apply();
        if (UseQuickPerform) inputHandler = Weapon.InChildren<AbilityMarker>()?.Get<QuickPerformInputHandler>();
        inputHandler?.Initialize(this);
    }

    public override void Perform()
    {
        if (UseQuickPerform) OnQuickPerform.Raise();
        else base.Perform();
    }

    public override void Remove()
    {
        base.Remove();
        inputHandler?.Deinitialize();
    }
}
