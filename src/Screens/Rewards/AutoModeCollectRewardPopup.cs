namespace Screens;

/// <summary>The page that shows any prizes that the player has got.</summary>
public sealed class AutoModeCollectRewardPopup : GUIPopup
{
    public const string DefaultTitle = "ui.autoMode.collectedReward";

    SceneObject rewardRoot = null!;
    Image rays = null!;
    Label titleText = null!;
    Action? callback;

    public static SceneObject Build()
    {
        var popup = new AutoModeCollectRewardPopup();
        var content = Ui.Column(
            Ui.Box().Sized(300).Holding(TurningRays.Build(Theme.Gold).As(out popup.rays), Ui.Icon("icons/gift", 300)),
            Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).Filling().As(out popup.titleText),
            RewardShelf.Build(out popup.rewardRoot),
            Ui.Button("collected.ok", Theme.Green, textSize: 60).Named("Claim").Sized(520, 152).Sounding(default)
                .Calls<AutoModeCollectRewardPopup>(it => it.OnBackButtonClicked()).As(out popup.BackButton));

        // Without a frame, the lettering of the screen beneath would show between its own.
        return Ui.Overlay(PopupType.AutoModeRewardPopup, content, popup).Dimming(0.93f).With(new PopupZoom { Frame = content.UiRect })
            .Focusing(popup.BackButton).ClosedBy<AutoModeCollectRewardPopup>(it => it.OnBackButtonClicked());
    }

    /// <summary>Gives something and then shows it, a chest as the key that opens it.</summary>
    /// <param name="source">Under which coins and gems reach the analytics.</param>
    public static void Give(Prize? prize, string source, AccrualType accrual = AccrualType.Earned, Colour? light = null)
    {
        if (prize is Prize.Chests chests) prize = new Prize.Keys(chests.Chest, chests.Amount);
        if (!Prizes.Give(prize, source, accrual)) return;
        Show(prize, light);
    }

    /// <summary>Opens it with what the player has been given already. Without anything to show it does not come.</summary>
    /// <param name="onSeen">Runs once: when it closes or is torn down, or at once if it does not come.</param>
    /// <param name="light">Of the rays behind the gift; golden unless it says otherwise.</param>
    public static void Show(IEnumerable<Prize?> given, Action? onSeen = null, Colour? light = null)
    {
        List<Prize> shown = [.. given.OfType<Prize>().Where(prize => prize.Amount > 0)];
        if (shown.Count == 0) onSeen?.Invoke();
        else
            GUIManager.ShowPopupOnce<AutoModeCollectRewardPopup>(
                PopupType.AutoModeRewardPopup, popup => popup.Present(shown, onSeen, light), otherwise: onSeen);
    }

    public static void Show(Prize? given, Colour? light = null) => Show([given], light: light);

    internal void Present(List<Prize> given, Action? onSeen = null, Colour? light = null, string title = DefaultTitle)
    {
        callback = onSeen;
        rays.Colour = (light ?? Theme.Gold).WithAlpha(rays.Alpha);
        titleText.Text = Texts.Translate(title);
        var tiles = rewardRoot.KeepChildren<AutoModeRewardUIElement>(given.Count, new(AutoModeRewardUIElement.Build));
        foreach (var (tile, prize) in tiles.Zip(given)) tile.Tile.Show(prize);
    }

    void OnBackButtonClicked()
    {
        if (IsHidden) return;
        CallBack();
        HideWithClick(isNeedUnscaledDeltaTime: true);
    }

    protected override void OnDestroyed() => CallBack();

    void CallBack()
    {
        var due = callback;
        callback = null;
        try
        {
            if (ServiceLocator.TryGetManager(out OffersManager? _)) due?.Invoke();
        }
        catch (Exception error)
        {
            Log.Error($"[AutoModeCollectRewardPopup] Ошибка при сборе наград: {error.Message}");
        }
    }
}

/// <summary>One thing on that page.</summary>
public sealed class AutoModeRewardUIElement : Component
{
    internal PrizeTile Tile = null!;

    internal static SceneObject Build()
    {
        var reward = new AutoModeRewardUIElement();
        return Ui.PrizeTile(RewardShelf.TileSize, Theme.Purple).As(out reward.Tile).With(reward);
    }
}
