namespace Game;

/// <summary>One step of the mega chest's ladder: an advertisement for a reward, once the step before it is taken.</summary>
public sealed class AdsButtonSatatesUIelement : Script
{
    const string Placement = "MegaChest";

    public SceneObject DoneRoot = null!, ActiveRoot = null!, InactiveRoot = null!;
    public Image ImageOfReward = null!;
    public Label CountOfRewardText = null!;
    public PriceButton Button = null!;

    int index;

    /// <summary>The reward of the step with that index has been given.</summary>
    public static event Action<int>? RewarReceived;

    /// <summary>A locked step was pressed.</summary>
    public static event Action? Message;

    public AdsButtonOfferElementStruct Reward { get; private set; }

    public ClaimState State => ClaimView.StateOf(isReached: Progress.IsRewardReceived(index - 1), Progress.IsRewardReceived(index));

    static MegaChestModelController Progress => PlayerProfile.GetModelController<MegaChestModelController>();

    /// <summary>None for a type that the ladder does not pay; its step counts as taken all the same.</summary>
    Prize? Gift => Reward.RewardType switch
    {
        RewardType.Coins => new Prize.Coins(Reward.RewardCount),
        RewardType.Gems => new Prize.Gems(Reward.RewardCount),
        RewardType.SilverChest or RewardType.DarkBlueKey => new Prize.Keys(ChestType.Silver, Reward.RewardCount),
        RewardType.MedChest or RewardType.GreenKey => new Prize.Keys(ChestType.Bronze, Reward.RewardCount),
        _ => null,
    };

    public void InitializeElement(AdsButtonOfferElementStruct reward, int stepIndex)
    {
        Reward = reward;
        index = stepIndex;
        ServiceLocator.GetManager<SpriteManager>().SetRewardSprite($"{reward.RewardType}", reward.RewardCount, ImageOfReward, LifeToken);
        CountOfRewardText.SetConvertedValue(reward.RewardCount, CountConverter.XPrefix);
        Button.ShowAd(Texts.Translate("mega.step"));
    }

    public void UpdateArrowAndLockState()
    {
        DoneRoot.Active = State == ClaimState.Taken;
        ActiveRoot.Active = State == ClaimState.Ready;
        InactiveRoot.Active = State == ClaimState.Locked;
    }

    public void OnButtonPressed()
    {
        if (State != ClaimState.Ready || InParents<GUIPopup>() is { IsHidden: true }) return;
        new AdErrand(Placement, $"{Reward.RewardType}", AdOrder.RewardedFirst).Run(this, GetReward);
    }

    public void OnNotActiveMessageButtonPressed() => Message?.Invoke();

    /// <summary>Only shows: the step's coins fly to their counter.</summary>
    public void PlayCoinsAnimation() => PrizeFlight.Play(new Prize.Coins(Reward.RewardCount), from: ImageOfReward);

    /// <summary>The same for its gems.</summary>
    public void PlayGemsAnimation() => PrizeFlight.Play(new Prize.Gems(Reward.RewardCount), from: ImageOfReward);

    /// <summary>Also runs when the popup has gone; only the ladder's next step pays.</summary>
    public void GetReward()
    {
        if (State != ClaimState.Ready) return;
        Prizes.Give(Gift, nameof(AdsButtonSatatesUIelement));
        Progress.OnRewardReceived();
        PlayerProfile.SaveSoon();

        if (IsRunning && Gift is Prize.Coins) PlayCoinsAnimation();
        if (IsRunning && Gift is Prize.Gems) PlayGemsAnimation();
        RewarReceived?.Invoke(index);
    }
}
