namespace Screens;

/// <summary>The tile of a robot's own skill. While it is locked, a tap tells from which level it works.</summary>
public sealed class SkillView : Script
{
    /// <summary>For which the message stays.</summary>
    const float MessageSeconds = 2;

    /// <summary>In which it comes, and goes.</summary>
    const float PopSeconds = 0.2f;

    internal SceneObject LockIcon = null!;
    internal SceneObject? MessageObject;
    internal Label? MessageText;
    internal FeedbackPlayer? AnimateStartedFeedback;

    /// <summary>Stands among the lines of the robot's abilities.</summary>
    internal Label? Description;

    Label title = null!;
    Image frame = null!, icon = null!;
    Sequence? message;

    /// <param name="caption">Makes the name under the tile of its label.</param>
    public static SceneObject Build(float size, Func<SceneObject, SceneObject> caption)
    {
        var view = new SkillView { AnimateStartedFeedback = new(new SoundFeedback("sounds/reward")) };
        var bubble = Ui.Image(Plates.Panel(Theme.Orange, Theme.SmallRadius)).Sized(250, 120).Pinned(Alignment.Top, y: 72)
            .Holding(Ui.Label(size: Theme.SmallText).Stretched(Theme.Gap / 2).As(out view.MessageText));
        var tile = Ui.Button(Theme.Night, size / 2,
                Ui.Icon().Stretched().As(out view.frame),
                Ui.Icon(size: size * 0.66f).As(out view.icon),
                Ui.Icon("icons/lock").Anchored(Alignment.TopRight).Inactive().As(out view.LockIcon),
                caption(Ui.Label(size: Theme.SmallText + 2).As(out view.title)),
                bubble.Inactive().As(out view.MessageObject))
            .Named("Skill").With(view).With(view.AnimateStartedFeedback).Calls<SkillView>(skill => skill.OnSkillMessagePressed());

        // Only a locked skill has something to say.
        tile.Require<Button>().Interactable = tile.Require<ButtonLook>().GreysWhenOff = false;
        return tile;
    }

    public void Show(RobotSkillStruct skill)
    {
        title.Text = Texts.Translate(skill.SkillName);
        Description?.Text = Texts.Format("robot.ownSkill", title.Text, Texts.Translate(skill.SkillDescription));
        skill.SkillFrameReference.SetLoadedSprite(frame, LifeToken);
        skill.SkillSpriteReference.SetLoadedSprite(icon, LifeToken);
    }

    internal void OnSkillMessagePressed()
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
