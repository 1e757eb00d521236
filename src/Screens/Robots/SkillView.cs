namespace Screens;

/// <summary>The tile of a robot's own skill. While it is locked, a tap tells from which level it works.</summary>
public sealed class SkillView : Script
{
    /// <summary>Seconds that the message stays, and in which it comes and goes.</summary>
    const float MessageSeconds = 2, PopSeconds = 0.2f;

    /// <summary>How far the tile swells and shrinks as it unlocks, and the seconds of each move.</summary>
    const float Swollen = 1.2f, Shrunk = 0.8f, MoveSeconds = 0.3f;

    public Label Title = null!;
    public Image Frame = null!, Icon = null!;
    public SceneObject LockIcon = null!;
    public SceneObject? MessageObject;
    public Label? MessageText, Description;
    public FeedbackPlayer? AnimateStartedFeedback;

    bool isLocked;
    int unlockLevel;
    Sequence? message;

    public void Show(RobotSkillStruct skill)
    {
        Title.Text = Texts.Translate(skill.SkillName);
        Description?.Text = Texts.Format("robot.ownSkill", Texts.Translate(skill.SkillDescription));
        skill.SkillFrameReference.SetLoadedSprite(Frame, LifeToken);
        skill.SkillSpriteReference.SetLoadedSprite(Icon, LifeToken);
    }

    public void SetLocked(bool locked, int level)
    {
        LockIcon.Active = isLocked = locked;
        unlockLevel = level;
        Get<Button>()?.Interactable = locked;
        MessageText?.Text = Texts.Format("robot.skill.locked", level);
    }

    public bool WillBeAnimated(int level) => level == unlockLevel;

    /// <summary>Appends the unlocking, if that level brings it.</summary>
    public void Animate(Sequence sequence, int level)
    {
        if (!WillBeAnimated(level)) return;
        sequence.Call(Unlock)
            .Append(Transform.TweenScale(Swollen, MoveSeconds).Eased(Ease.OutBack))
            .Append(Transform.TweenScale(Shrunk, MoveSeconds).Eased(Ease.InBack))
            .Append(Transform.TweenScale(1, MoveSeconds).Eased(Ease.InBack));
    }

    public void OnSkillMessagePressed()
    {
        if (!isLocked || MessageObject is not { } bubble) return;
        message?.Kill();
        bubble.Active = true;
        bubble.Transform.LocalScale = Vector3.Zero;
        message = Tweens.Sequence().BindTo(this)
            .Append(bubble.Transform.TweenScale(1, PopSeconds).Eased(Ease.OutBack))
            .Wait(MessageSeconds - PopSeconds)
            .Append(bubble.Transform.TweenScale(0, PopSeconds).Eased(Ease.OutCubic))
            .Call(() => bubble.Active = false);
    }

    void Unlock()
    {
        SetLocked(false, unlockLevel);
        AnimateStartedFeedback?.Play();
    }
}
