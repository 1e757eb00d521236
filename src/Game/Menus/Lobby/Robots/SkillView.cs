using ActionKit;

namespace Game;

/// <summary>The tile of a robot's own skill. While it is locked, a tap tells from which level it works.</summary>
public sealed class SkillView : Script
{
    /// <summary>Seconds that the message stays, and in which it comes and goes.</summary>
    const float MessageSeconds = 2, PopSeconds = 0.2f;

    public Label Title = null!;
    public Image Frame = null!, Icon = null!;
    public SceneObject LockIcon = null!;
    public SceneObject? MessageObject;
    public Label? MessageText, Description;
    public FeedbackPlayer? AnimateStartedFeedback;

    Sequence? message;

    public void Show(RobotSkillStruct skill)
    {
        Title.Text = Texts.Translate(skill.SkillName);
        Description?.Text = Texts.Format("robot.ownSkill", Texts.Translate(skill.SkillDescription));
        skill.SkillFrameReference.SetLoadedSprite(Frame, LifeToken);
        skill.SkillSpriteReference.SetLoadedSprite(Icon, LifeToken);
    }

    public void OnSkillMessagePressed()
    {
        if (!LockIcon.Active || MessageObject is not { } bubble) return;
        message?.Kill();
        bubble.Active = true;
        bubble.Transform.LocalScale = Vector3.Zero;
        message = Tweens.Sequence().BindTo(this)
            .Append(bubble.Transform.TweenScale(1, PopSeconds).Eased(Ease.OutBack))
            .Wait(MessageSeconds - PopSeconds)
            .Append(bubble.Transform.TweenScale(0, PopSeconds).Eased(Ease.OutCubic))
            .Call(() => bubble.Active = false);
    }
}
