namespace Screens;

/// <summary>
/// Shows what the player has got. Robots, cards, gear and keys get this page; coins, gems and the like only fly to their counter.
/// </summary>
public sealed class GiftPopup : GUIPopup, IFilledByOpener
{
    public const string DefaultTitle = "ui.autoMode.collectedReward";

    /// <summary>Four of them are as wide as a phone.</summary>
    internal const float TileSize = 230;

    SceneObject rewardRoot = null!;
    Image rays = null!;
    Label titleText = null!, hint = null!;

    Action? callback;

    public static SceneObject Build()
    {
        var popup = new GiftPopup();
        var content = Ui.Column(
            Ui.Box().Sized(300).Holding(TurningRays.Build(Theme.Gold).As(out popup.rays), Ui.Icon("icons/gift", 300)),
            Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).Filling().As(out popup.titleText),
            RewardShelf.Build(out popup.rewardRoot, TileSize),
            Ui.Label(size: Theme.LabelText).As(out popup.hint),
            Ui.Button("collected.ok", Theme.Green, textSize: 60).Named("Claim").Sized(520, 152)
                .Calls<GiftPopup>(it => it.OnBackButtonClicked()).As(out popup.BackButton));

        // Without a frame, the lettering of the screen beneath would show between its own.
        return Ui.Overlay(PopupType.GiftPopup, content, popup).Dimming(0.93f)
            .With(new PopupZoom { Frame = content.UiRect })
            .Focusing(popup.BackButton).ClosedBy<GiftPopup>(it => it.OnBackButtonClicked());
    }

    /// <summary>Gives something and then shows it.</summary>
    /// <param name="from">Where it is taken.</param>
    /// <param name="source">Under which coins and gems reach the analytics.</param>
    public static void Give(Prize? prize, Component from, string source, AccrualType accrual = AccrualType.Earned, Colour? light = null)
    {
        if (!Prizes.Give(prize, source, accrual)) return;
        Show([prize], from, light: light);
    }

    /// <summary>Shows what the player has been given already.</summary>
    /// <param name="from">Where it was taken, and money begins to fly. None if that is on its way already.</param>
    /// <param name="onSeen">Runs once: when the page closes or is torn down, or at once if there is none.</param>
    /// <param name="light">Of the rays behind the gift; golden unless it says otherwise.</param>
    public static void Show(IEnumerable<Prize?> given, Component? from, Action? onSeen = null, Colour? light = null)
    {
        List<Prize> shown = [.. given.OfType<Prize>().Where(prize => prize is Prize.Robot or { Amount: > 0 })];
        if (shown.Exists(DeservesPage))
        {
            GUIManager.ShowPopupOnce<GiftPopup>(
                PopupType.GiftPopup, popup => popup.Present(shown, onSeen, light), otherwise: onSeen);
            return;
        }
        if (from is not null) Fly(shown, from);
        onSeen?.Invoke();
    }

    /// <summary>For prizes that the player has just read on another page, which this one would only repeat.</summary>
    public static void Fly(IEnumerable<Prize?> given, Component from)
    {
        foreach (var (line, prize) in given.Where(prize => prize is not Prize.Token).Index()) PrizeFlight.Play(prize, from, line: line);
    }

    internal void Present(List<Prize> given, Action? onSeen = null, Colour? light = null, string title = DefaultTitle)
    {
        callback = onSeen;
        rays.Colour = (light ?? Theme.Gold).WithAlpha(rays.Alpha);
        titleText.Text = Texts.Translate(title);
        var tiles = rewardRoot.KeepChildren<AutoModeRewardUIElement>(given.Count, new(AutoModeRewardUIElement.Build));
        foreach (var (tile, prize) in tiles.Zip(given)) tile.Tile.Show(prize);
        hint.Text = PrizeUse.Of(given);
        hint.Object.Active = hint.Text != "";
    }

    protected override void OnDestroyed() => CallBack();

    static bool DeservesPage(Prize prize) =>
        prize is Prize.Robot or Prize.Cards or Prize.Equipment or Prize.RandomEquipment or Prize.Keys or Prize.Chests;

    void OnBackButtonClicked()
    {
        if (IsHidden) return;
        CallBack();
        Hide(isNeedUnscaledDeltaTime: true);
    }

    void CallBack()
    {
        var due = callback;
        callback = null;
        try
        {
            // The popup may be torn down together with the managers. Nothing is left then that could go on.
            if (ServiceLocator.TryGetManager(out OffersManager? _)) due?.Invoke();
        }
        catch (Exception error)
        {
            Log.Error($"[GiftPopup] Ошибка при сборе наград: {error.Message}", error);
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
        return Ui.PrizeTile(GiftPopup.TileSize).As(out reward.Tile).With(reward);
    }
}
