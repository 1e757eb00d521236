namespace Screens;

/// <summary>Shows what the player has been given already, and calls its opener back once, when it closes or is torn down.</summary>
public sealed class AutoModeCollectRewardPopup : GUIPopup
{
    public const string DefaultTitle = "ui.autoMode.collectedReward";

    SceneObject rewardRoot = null!;

    /// <summary>The light behind a list of patrol rewards, and that behind all others.</summary>
    SceneObject particleBackInAutoMode = null!, particleBack = null!;

    Label titleText = null!;
    Action? callback;

    public static SceneObject Build()
    {
        var popup = new AutoModeCollectRewardPopup();
        var gift = Ui.Box().Sized(300).Holding(
            TurningRays.Build(Theme.Sky).As(out popup.particleBackInAutoMode), TurningRays.Build(Theme.Gold).As(out popup.particleBack),
            Ui.Icon("icons/gift", 300));
        var content = Ui.Column(gift,
            Ui.Label(size: Theme.TitleText).Tinted(Theme.Gold).Filling().As(out popup.titleText),
            RewardShelf.Build(out popup.rewardRoot),
            Ui.Button("collected.ok", Theme.Green, textSize: 60).Named("Claim").Sized(520, 152).Sounding(default)
                .Calls<AutoModeCollectRewardPopup>(it => it.OnBackButtonClicked()).As(out popup.BackButton));

        // Without a frame, the lettering of the screen beneath would show between its own.
        return Ui.Overlay(PopupType.AutoModeRewardPopup, content, popup).Dimming(0.93f).With(new PopupZoom { Frame = content.UiRect })
            .Focusing(popup.BackButton).ClosedBy<AutoModeCollectRewardPopup>(it => it.OnBackButtonClicked());
    }

    /// <summary>Opens it with what the player has been given already, as a list of the patrol's look.</summary>
    public static void Show(List<AutoModeRewardData> given) => GUIManager.ShowPopupOnce<AutoModeCollectRewardPopup>(
        PopupType.AutoModeRewardPopup, popup => popup.Initialize(given, null, DefaultTitle, isBiomReward: false));

    /// <summary>Opens it with one reward that the player has been given already.</summary>
    public static void Show(RewardType given, int count) => GUIManager.ShowPopupOnce<AutoModeCollectRewardPopup>(
        PopupType.AutoModeRewardPopup, popup => popup.InitializeFromMegaChest(given, count, null));

    /// <summary>Opens it with a bundle that the player has been given already.</summary>
    /// <param name="onSeen">Runs at once if the popup does not come.</param>
    public static void Show(List<BiomeReward> given, Action onSeen) => GUIManager.ShowPopupOnce<AutoModeCollectRewardPopup>(
        PopupType.AutoModeRewardPopup, popup => popup.InitializeBiom(given, onSeen), otherwise: onSeen);

    /// <param name="isBiomReward">With it nobody is called back.</param>
    public void Initialize(List<AutoModeRewardData> rewards, Action? onCollectCallback, string localizationTitleKey, bool isBiomReward)
    {
        Present(rewards.FindAll(reward => reward.count > 0),
            (tile, reward) => tile.Initialize(reward.rewardType, reward.count, reward.robotNameType),
            isBiomReward ? null : onCollectCallback);
        (particleBackInAutoMode.Active, particleBack.Active) = (true, false);
        titleText.Text = Texts.Translate(localizationTitleKey);
    }

    internal void InitializeBiom(List<BiomeReward> biomRewards, Action? onCollectCallback) => Present(
        biomRewards.FindAll(reward => reward.RewardAmount > 0), (tile, reward) => tile.InitializeBiomReward(reward), onCollectCallback);

    void InitializeFromMegaChest(RewardType rewardType, int rewardCount, Action? onCollectCallback) =>
        Present([rewardType], (tile, type) => tile.Initialize(type, rewardCount, RobotNameType.None), onCollectCallback);

    public void InitializeFromLoot(List<Loot> lootList, Action? onCollectCallback) =>
        Present(lootList, (tile, loot) => tile.InitializeLootReward(loot), onCollectCallback);

    void Present<T>(List<T> rewards, Action<AutoModeRewardUIElement, T> show, Action? onCollect)
    {
        callback = onCollect;
        (particleBackInAutoMode.Active, particleBack.Active) = (false, true);
        titleText.Text = Texts.Translate(DefaultTitle);
        foreach (var (tile, reward) in rewardRoot.KeepChildren<AutoModeRewardUIElement>(rewards.Count, new(Tile)).Zip(rewards))
            show(tile, reward);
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

    static SceneObject Tile() => AutoModeRewardUIElement.Build(RewardShelf.TileSize, Theme.Purple);
}
