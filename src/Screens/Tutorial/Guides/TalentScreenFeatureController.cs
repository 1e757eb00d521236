/*
 * Guides the first spin of the talent roulette with one blocker over the spin button, then a
 * second over the reels once the spin finishes. The flag isActive is set on creation and falls
 * when the spin is over or the guide is dismissed, so the choice is pointed out only once.
 */
namespace Screens;

/// <summary>The first spin of the talent roulette, which is free, and the choice that follows.</summary>
/// <param name="choice">Over the reels, one of which the player keeps.</param>
public sealed class TalentScreenFeatureController(
        SingleSpotTouchBlocker touchBlocker, Button spin,
        MultipleSpotTouchBlocker choice, List<Button> reels, TalentsRoulette roulette)
    : FeatureTutorialController(touchBlocker)
{
    bool isActive;

    protected override bool IsPointing => base.IsPointing || choice.Buttons.Exists(spot => spot.IsReachable);

    public override void DisableTutorialController()
    {
        base.DisableTutorialController();
        choice.Object.Active = false;
    }

    protected override void OnCreated() =>
        isActive = FeatureTutorialExtensions.ShouldGuideTalents(Data, FeatureTutorialExtensions.ProfileLevel);

    protected override void OnActivated()
    {
        if (!isActive) return;
        // Ended as soon as it starts, so leaving midway does not keep the guide open; Finish then
        // has only the flag to clear.
        FeatureTutorialType.Talents.EndGuideWithGift();
        Listen(roulette.OnSpinFinished, OnSpinFinished);
        PointSoon(spin);
    }

    protected override void Finish() => isActive = false;

    void OnSpinFinished()
    {
        if (!isActive) return;
        isActive = false;
        choice.SetButtons(reels, DisableTutorialController);
        choice.Object.Active = true;
        choice.StartFollowing();
    }
}
