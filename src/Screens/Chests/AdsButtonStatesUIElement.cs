/*
 * Builds and runs one step that pays a reward for a watched advertisement. InitializeElement gives
 * it its reward and index, and UpdateArrowAndLockState then shows a layer by State, which is
 * worked out from the controller's progress on each read. A press on the ready layer runs an
 * AdErrand, whose callback ends in Pay, by way of GetReward if the round is still the same. Pay
 * gives the prize and raises RewardReceived; the layers change only when UpdateArrowAndLockState
 * is called again.
 */
namespace Screens;

/// <summary>One step of the mega chest's ladder: an advertisement for a reward, once the step before it is taken.</summary>
public sealed class AdsButtonStatesUIElement : Script
{
    /// <summary>
    /// Build takes only the width from it, for the rays, and leaves the sizing of the step to its
    /// holder.
    /// </summary>
    internal static readonly Vector2 Size = new(238, 410);

    const string Placement = "MegaChest";
    const float PictureY = 88, ButtonY = -130, ButtonWidth = 214, ButtonHeight = 92;

    internal SceneObject InactiveRoot = null!;
    internal PriceButton Button = null!;

    SceneObject doneRoot = null!, activeRoot = null!;
    Image imageOfReward = null!;
    Label countOfRewardText = null!;
    int index;

    /// <summary>The reward of the step with that index has been given.</summary>
    public static Signal<int> RewardReceived { get; } = new();

    /// <summary>A locked step was pressed.</summary>
    public static Signal Message { get; } = new();

    public AdsButtonOfferElementStruct Reward { get; private set; }

    /// <summary>
    /// Index 0 asks the controller about index -1. With steps 0 and 1 received, step 2 is reached
    /// but not received, and step 3 is neither.
    /// </summary>
    public ClaimState State => ClaimView.StateOf(isReached: MegaChest.IsRewardReceived(index - 1), MegaChest.IsRewardReceived(index));

    static MegaChestModelController MegaChest => OffersManager.MegaChest;

    /// <summary>None for a type that the ladder does not pay; its step counts as taken all the same.</summary>
    public Prize? Gift => Reward.RewardType switch
    {
        OfferedReward.Coins => new Prize.Coins(Reward.RewardCount),
        OfferedReward.Gems => new Prize.Gems(Reward.RewardCount),
        OfferedReward.SilverChest or OfferedReward.SilverKey => new Prize.Keys(ChestType.Silver, Reward.RewardCount),
        OfferedReward.BronzeChest or OfferedReward.BronzeKey => new Prize.Keys(ChestType.Bronze, Reward.RewardCount),
        _ => null,
    };

    public static SceneObject Build()
    {
        var step = new AdsButtonStatesUIElement();
        var watch = Ui.PriceButton(ButtonWidth, ButtonHeight).Named("Watch").Pinned(Alignment.Centre, y: ButtonY)
            .As(out step.Button).Calls<AdsButtonStatesUIElement>(it => it.OnButtonPressed());
        var locked = Ui.Button(Theme.Night, Theme.SmallRadius, Ui.Icon("icons/lock", 60)).Named("Locked")
            .Sized(ButtonWidth, ButtonHeight).Pinned(Alignment.Centre, y: ButtonY).Sounding("sounds/denied")
            .Calls<AdsButtonStatesUIElement>(_ => Message.Raise());
        return Ui.Image(Plates.Well()).Named("Step").With(step).Holding(
            Ui.Image(Plates.Tile(Theme.Slate)).Stretched().As(out step.activeRoot).Holding(
                Ui.Image(Lights.Rays).Tinted(Theme.Gold).Sized(Size.X - Theme.Gap).Pinned(Alignment.Centre, y: PictureY),
                Ui.ReadyFrame(Theme.SmallRadius).Stretched(), watch),
            Ui.Icon(size: 168).Pinned(Alignment.Centre, y: PictureY).As(out step.imageOfReward),
            Ui.Label(size: Theme.ButtonText).Across(Alignment.Centre, 64, y: -36, margin: Theme.Lift).As(out step.countOfRewardText),
            locked.As(out step.InactiveRoot),
            Ui.Image(Plates.Rounded(Theme.SmallRadius)).Tinted(Theme.Ink.WithAlpha(0.5f)).Stretched().As(out step.doneRoot)
                .Holding(Ui.Tile(Theme.Green, 92, "icons/check").Pinned(Alignment.Centre, y: ButtonY)));
    }

    public void InitializeElement(AdsButtonOfferElementStruct reward, int stepIndex)
    {
        Reward = reward;
        index = stepIndex;
        // A step without a gift keeps the picture it had, though its amount is still written.
        if (Gift is { } gift) PrizeTile.ShowPicture(gift, imageOfReward, LifeToken);
        countOfRewardText.SetConvertedValue(reward.RewardCount, CountConverter.XPrefix);
        Button.ShowAd(namesStation: false);
    }

    public void UpdateArrowAndLockState()
    {
        doneRoot.Active = State == ClaimState.Taken;
        activeRoot.Active = State == ClaimState.Ready;
        InactiveRoot.Active = State == ClaimState.Locked;
    }

    internal void OnButtonPressed()
    {
        // A step outside a GUIPopup passes, since the pattern matches only a popup that is hidden.
        if (State != ClaimState.Ready || InParents<GUIPopup>() is { IsHidden: true }) return;
        // The end time stands for the round: it is kept from before the advertisement and compared
        // after it, as a new round may start meanwhile.
        var round = MegaChest.EndTime;
        new AdErrand(Placement, $"{Reward.RewardType}", AdOrder.RewardedFirst).Run(this, () =>
        {
            // What was begun in time is paid, but the new ladder begins at its first step.
            if (MegaChest.EndTime == round) GetReward();
            else Pay();
        });
    }

    /// <summary>Also runs when the popup has gone; only the ladder's next step pays.</summary>
    internal void GetReward()
    {
        // Asked again because time passes during the advertisement, and a step that is no longer
        // ready must neither pay nor move the ladder.
        if (State != ClaimState.Ready) return;
        // Comes before Pay, so that listeners of RewardReceived find the controller already told.
        MegaChest.OnRewardReceived();
        Pay();
    }

    void Pay()
    {
        Prizes.Give(Gift, nameof(AdsButtonStatesUIElement));
        // The prize is given above in any case; the flight is only for show and starts from a
        // picture that must still be there.
        if (IsRunning && Gift is Prize.Coins or Prize.Gems) PrizeFlight.Play(Gift, from: imageOfReward);
        RewardReceived.Raise(index);
    }
}
