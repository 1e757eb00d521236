/*
 * Guides the player through the first talent spin in two stages. Whether to guide is decided once,
 * at creation; activation marks the guide as done and points at the spin button. When the popup
 * reports the end of the spin, a second blocker points at the roulette's buttons.
 */
namespace Screens;

/// <summary>The first spin of the talent roulette, which is free, and the choice that follows.</summary>
public sealed class TalentScreenFeatureController : FeatureTutorialController
{
    public MultipleSpotTouchBlocker MultipleSpotBlocker = null!;
    public Button SpinButton = null!;
    public List<Button> RouletteButtons = [];
    public TalentsRoulettePopup RoulettePopup = null!;

    bool isActive;

    protected override bool IsPointing => base.IsPointing || MultipleSpotBlocker.Buttons.Exists(spot => spot.IsReachable);

    public override void DisableTutorialController()
    {
        base.DisableTutorialController();
        MultipleSpotBlocker.Object.Active = false;
    }

    protected override void OnCreated() =>
        isActive = FeatureTutorialExtensions.ShouldGuideTalents(Data, FeatureTutorialExtensions.ProfileLevel);

    protected override void OnActivated()
    {
        if (!isActive) return;
        // Sets TalentsGuided, after which ShouldGuideTalents is false; hence isActive is read
        // earlier, in OnCreated. Another activation adds no second spin.
        FeatureTutorialType.Talents.EndGuideWithGift();
        Listen<Action>(OnSpinFinished, it => RoulettePopup.OnSpinFinished += it, it => RoulettePopup.OnSpinFinished -= it);
        PointSoon(SpinButton);
    }

    protected override void Finish() => isActive = false;

    void OnSpinFinished()
    {
        if (!isActive) return;
        isActive = false;
        MultipleSpotBlocker.SetButtons(RouletteButtons, DisableTutorialController);
        // Switched on first: StartFollowing does nothing on an inactive object.
        MultipleSpotBlocker.Object.Active = true;
        MultipleSpotBlocker.StartFollowing();
    }
}
