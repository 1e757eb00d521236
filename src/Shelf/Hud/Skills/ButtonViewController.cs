/*
 * Each frame compares the watched Cooldown with the button: Consuming disables it, Idle enables
 * it, and Refilling only moves the progress bar, so the button stays disabled until the refill is
 * over. LockButton overrules all this, since OnFrame returns early once locked is set.
 */
using ActionKit;

namespace Game;

/// <summary>A plain button for a skill: out of use while that refills, or locked for good.</summary>
public sealed class ButtonViewController : Script
{
    public required TouchButton Button;
    public required Image FrontImage;
    public SceneObject? LockedImageContainer;

    /// <summary>Fills as the skill does.</summary>
    public ProgressBar? ProgressBar;

    public FeedbackPlayer? ChargedFeedbacks;

    bool locked, wasRefilling;

    /// <summary>Only watched: its owner counts it down.</summary>
    public Cooldown? Cooldown { get; set; }

    public void Initialize(RobotSkillsType skillType, LevelSaveData levelSaveData, CancellationToken cancellation)
    {
        var skills = ServiceLocator.GetManager<VehicleManager>().GetSkills(levelSaveData.Robot);
        // A skill type that the saved robot does not have leaves the picture as it was.
        Array.Find(skills, skill => skill.SkillType == skillType)?.SkillFrameReference.SetLoadedSprite(FrontImage, cancellation);
    }

    public void LockButton()
    {
        (locked, Button.Interactable) = (true, false);
        Button.Disable();
        ProgressBar?.Set(0);
        LockedImageContainer?.Active = true;
    }

    protected override void OnFrame(float dt)
    {
        // Also disables a locked button again if something else has enabled it.
        if (!Button.IsDisabled && (locked || Cooldown?.State == CooldownState.Consuming)) Button.Disable();
        if (locked || Cooldown is null) return;
        if (Cooldown.State == CooldownState.Idle) Button.Enable();

        bool refilling = Cooldown.State == CooldownState.Refilling;
        // The frame after a refill ends still passes, through wasRefilling, so the bar is set to
        // exactly 1 once and then left alone.
        if (refilling || wasRefilling) ProgressBar?.Set(refilling ? Cooldown.Progress : 1);
        if (wasRefilling && !refilling) ChargedFeedbacks?.Play();
        wasRefilling = refilling;
    }
}
