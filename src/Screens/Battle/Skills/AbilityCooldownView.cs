namespace Screens;

/// <summary>A card's icon, with a clock's hand that runs until the card fires again.</summary>
public sealed class AbilityCooldownView : Component
{
    const float Size = 100;

    public Label ProgressText = null!;
    Image icon = null!, plate = null!;
    ProgressBar shade = null!;

    /// <summary>Shown while there is anything to wait for.</summary>
    SceneObject secondsLeft = null!;

    /// <summary>Round, as a clock is: the square tiles of the pause show levels.</summary>
    public static SceneObject Build()
    {
        const float Inner = Size - Theme.Border;
        var view = new AbilityCooldownView();
        return Ui.Image().Named("Cooldown").Sized(Size).As(out view.plate)
            .Holding(
                Ui.Icon(size: Size * 0.68f).As(out view.icon),
                SkillHud.Shade(Inner, radius: Inner / 2, darkness: 0.45f).As(out view.shade),
                Ui.Row(gap: 0,
                        Ui.Label(size: Theme.SmallText + 2).Tinted(Theme.Sky).As(out view.ProgressText),
                        Ui.Text("hud.seconds", Theme.SmallText + 2).Tinted(Theme.Sky))
                    .Pinned(Alignment.Bottom, y: -2).As(out view.secondsLeft))
            .With(view);
    }

    public void Initialize(Card card, CancellationToken cancellation)
    {
        card.MetaData.ImageReference.SetLoadedSprite(icon, cancellation);
        plate.Sprite = Plates.Tile(CardColours.Of(card), Size / 2);
        secondsLeft.Active = false;
    }

    public void UpdateTimer(float elapsedTime, float neededTime)
    {
        float left = MathF.Max(0, neededTime - elapsedTime);
        shade.Set(left, 0, neededTime);
        ProgressText.SetNumber(Maths.CeilToInt(left));
        secondsLeft.Active = left > 0;
    }
}

/// <summary>Keeps one view in step with one timer.</summary>
public sealed class AbilityCooldownController(AbilityCooldownView view, ICooldownTarget target) : IDisposable
{
    public UiRect Place => view.Object.UiRect;

    public void Initialize()
    {
        target.OnTimerUpdate.Add(view.UpdateTimer);
        view.Object.Active = true;
    }

    public void Dispose()
    {
        target.OnTimerUpdate.Remove(view.UpdateTimer);
        view.Live()?.Object.Active = false;
    }
}
