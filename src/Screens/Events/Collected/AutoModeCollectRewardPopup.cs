namespace Screens;

/// <summary>Shows what the player has collected. It grants only a bundle's rewards; for all others it calls its opener back.</summary>
public sealed class AutoModeCollectRewardPopup : GUIPopup
{
    public const string DefaultTitle = "ui.autoMode.collectedReward";

    public SceneObject RewardRoot = null!;

    /// <summary>Carries an <see cref="AutoModeRewardUIElement"/>.</summary>
    public Template RewardTemplate = null!;

    /// <summary>The light behind a list of patrol rewards, and that behind all others.</summary>
    public SceneObject ParticleBackInAutoMode = null!, ParticleBack = null!;

    public Label TitleText = null!;

    Action? collect;
    PendingGrant? pending;

    /// <summary>Opens it with what the player has been given already, as a list of the patrol's look.</summary>
    public static void Show(List<AutoModeRewardData> given) => GUIManager.ShowPopupOnce<AutoModeCollectRewardPopup>(
        PopupType.AutoModeRewardPopup, popup => popup.Initialize(given, null, DefaultTitle, isBiomReward: false));

    /// <summary>Opens it with one reward that the player has been given already.</summary>
    public static void Show(RewardType given, int count) => GUIManager.ShowPopupOnce<AutoModeCollectRewardPopup>(
        PopupType.AutoModeRewardPopup, popup => popup.InitializeFromMegaChest(given, count, null));

    /// <param name="isBiomReward">With it nobody is called back.</param>
    public void Initialize(List<AutoModeRewardData> rewards, Action? onCollectCallback, string localizationTitleKey, bool isBiomReward)
    {
        Present(rewards.FindAll(reward => reward.count > 0),
            (tile, reward) => tile.Initialize(reward.rewardType, reward.count, reward.robotNameType),
            () => CallBack(isBiomReward ? null : onCollectCallback));
        (ParticleBackInAutoMode.Active, ParticleBack.Active) = (true, false);
        TitleText.Text = Texts.Translate(localizationTitleKey);
    }

    /// <param name="areGiven">The opener has given them with the payment, so they are only shown.</param>
    public void InitializeBiom(List<BiomeReward> biomRewards, Action? onCollectCallback, bool areGiven = false) => Present(
        biomRewards.FindAll(reward => reward.RewardAmount > 0),
        (tile, reward) => tile.InitializeBiomReward(reward),
        areGiven ? () => CallBack(onCollectCallback) : () => BiomeGrant.Give(biomRewards, onCollectCallback));

    public void InitializeFromMegaChest(RewardType rewardType, int rewardCount, Action? onCollectCallback) => Present(
        [rewardType], (tile, type) => tile.Initialize(type, rewardCount, RobotNameType.None), () => CallBack(onCollectCallback));

    public void InitializeFromLoot(List<Loot> lootList, Action? onCollectCallback) =>
        Present(lootList, (tile, loot) => tile.InitializeLootReward(loot), () => CallBack(onCollectCallback));

    public void OnBackButtonClicked()
    {
        if (IsHidden) return;
        pending?.Give();
        HideWithClick(isNeedUnscaledDeltaTime: true);
    }

    static void CallBack(Action? callback)
    {
        if (ServiceLocator.TryGetManager(out OffersManager? _)) callback?.Invoke();
    }

    void Present<T>(List<T> rewards, Action<AutoModeRewardUIElement, T> show, Action onCollect)
    {
        collect = onCollect;
        pending ??= new(this, Collect);
        (ParticleBackInAutoMode.Active, ParticleBack.Active) = (false, true);
        TitleText.Text = Texts.Translate(DefaultTitle);
        foreach (var (tile, reward) in RewardRoot.KeepChildren<AutoModeRewardUIElement>(rewards.Count, RewardTemplate).Zip(rewards))
            show(tile, reward);
    }

    void Collect()
    {
        try
        {
            collect?.Invoke();
        }
        catch (Exception error)
        {
            Log.Error($"[AutoModeCollectRewardPopup] Ошибка при сборе наград: {error.Message}");
        }
    }
}
