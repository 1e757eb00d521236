namespace Game;

/// <summary>Shows what the player has been given already, and calls its opener back once, when it closes or is torn down.</summary>
public sealed class AutoModeCollectRewardPopup : GUIPopup
{
    public const string DefaultTitle = "ui.autoMode.collectedReward";

    public SceneObject RewardRoot = null!;

    /// <summary>Carries an <see cref="AutoModeRewardUIElement"/>.</summary>
    public Template RewardTemplate = null!;

    /// <summary>The light behind a list of patrol rewards, and that behind all others.</summary>
    public SceneObject ParticleBackInAutoMode = null!, ParticleBack = null!;

    public Label TitleText = null!;

    Action? callback;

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
        (ParticleBackInAutoMode.Active, ParticleBack.Active) = (true, false);
        TitleText.Text = Texts.Translate(localizationTitleKey);
    }

    public void InitializeBiom(List<BiomeReward> biomRewards, Action? onCollectCallback) => Present(
        biomRewards.FindAll(reward => reward.RewardAmount > 0), (tile, reward) => tile.InitializeBiomReward(reward), onCollectCallback);

    public void InitializeFromMegaChest(RewardType rewardType, int rewardCount, Action? onCollectCallback) =>
        Present([rewardType], (tile, type) => tile.Initialize(type, rewardCount, RobotNameType.None), onCollectCallback);

    public void InitializeFromLoot(List<Loot> lootList, Action? onCollectCallback) =>
        Present(lootList, (tile, loot) => tile.InitializeLootReward(loot), onCollectCallback);

    public void OnBackButtonClicked()
    {
        if (IsHidden) return;
        CallBack();
        HideWithClick(isNeedUnscaledDeltaTime: true);
    }

    protected override void OnDestroyed() => CallBack();

    void Present<T>(List<T> rewards, Action<AutoModeRewardUIElement, T> show, Action? onCollect)
    {
        callback = onCollect;
        (ParticleBackInAutoMode.Active, ParticleBack.Active) = (false, true);
        TitleText.Text = Texts.Translate(DefaultTitle);
        foreach (var (tile, reward) in RewardRoot.KeepChildren<AutoModeRewardUIElement>(rewards.Count, RewardTemplate).Zip(rewards))
            show(tile, reward);
    }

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
