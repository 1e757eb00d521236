/*
 * Shows one mission as a task row and passes its two buttons on to the popup. The popup calls Show
 * to hand over the callbacks and wake the row, then Initialize to fill it, and repeats both on
 * every refresh, possibly with another mission. The row itself changes no mission.
 */
using static Game.MissionType;

namespace Screens;

/// <summary>One mission in the list. The popup does the claiming and the leading on.</summary>
public sealed class UIMissionElement : Script
{
    internal TaskRow Row = null!;
    RewardFocusView focus = null!;
    Action<string>? onClaim;
    Action<MissionType>? onFollow;
    MissionType type;

    public string MissionId { get; private set; } = "";

    /// <summary>Where a claimed reward flies from.</summary>
    public UiRect RewardView => Row.Tile.UiRect;

    public static SceneObject Build()
    {
        var mission = new UIMissionElement();
        return TaskBoard.Row(MissionsPopup.Rows, out mission.Row, out mission.focus).With(mission);
    }

    /// <summary>The mission is done in one place, to which a button can lead.</summary>
    public static bool OfferFollow(MissionType type) =>
        type is UpgradeRobot or ClimbTheRanks or CompleteMadness or DoPatrol or OpenChests or CompleteLands;

    public void Show(Action<string> claim, Action<MissionType> follow)
    {
        onClaim = claim;
        onFollow = follow;
        Object.Active = true;
    }

    public void Hide() => Object.Active = false;

    public void Initialize(MissionSaveData save, MissionData mission, MissionReward reward, CancellationToken token)
    {
        MissionId = save.MissionId;
        type = mission.MissionType;
        mission.IconReference.SetLoadedSpriteWithReferenceCheck(Row.Icon, token);
        Row.Show(Texts.Format(mission.DescriptionKey, mission.Target), save.Progress, mission.Target,
            Prizes.Of(reward.Type, reward.Amount), save.IsCollected, OfferFollow(type));
        // Read after Row.Show has been given the new progress, so that the claim focus fits this
        // mission and not the row's last one.
        focus.SetActiveClaimFlag(Row.State == ClaimState.Ready);
    }

    protected override void OnActivated()
    {
        // Both handlers read the fields at the press, so one subscription serves whatever mission
        // the row holds by then.
        Listen(Row.ClaimButton.Clicked, () => onClaim?.Invoke(MissionId));
        Listen(Row.GoButton.Clicked, () => onFollow?.Invoke(type));
    }
}
