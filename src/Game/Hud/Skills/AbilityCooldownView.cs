using ActionKit;

namespace Game;

/// <summary>A card's icon, with a bar that empties until the card fires again.</summary>
public sealed class AbilityCooldownView : Component
{
    public required Image Icon;
    public required ProgressBar ProgressBar;
    public Image? Plate;
    public Label? ProgressText;

    public void Initialize(AssetRef<Sprite> icon, CancellationToken cancellation) => icon.SetLoadedSprite(Icon, cancellation);

    public void UpdateTimer(float elapsedTime, float neededTime)
    {
        ProgressBar.Set(neededTime - elapsedTime, 0, neededTime);
        ProgressText?.SetNumber(Math.Max(0, Maths.CeilToInt(neededTime - elapsedTime)));
    }
}

/// <summary>Keeps one view in step with one timer.</summary>
public sealed class AbilityCooldownController(AbilityCooldownView view, ICooldownTarget target) : IDisposable
{
    public void Initialize()
    {
        target.OnTimerUpdate += view.UpdateTimer;
        view.Object.Active = true;
    }

    public void Dispose()
    {
        target.OnTimerUpdate -= view.UpdateTimer;
        view.Live()?.Object.Active = false;
    }
}
