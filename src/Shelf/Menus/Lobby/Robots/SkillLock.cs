using ActionKit;
using Content;

namespace Game;

/// <summary>
/// Lies on the tile of a robot's own skill that works only from a certain level on, which a tap tells. In the game it works from the first.
/// </summary>
public sealed class SkillLock : Script
{
    /// <summary>For which the message stays.</summary>
    const float MessageSeconds = 2;

    /// <summary>In which it comes, and goes.</summary>
    const float PopSeconds = 0.2f;

    internal readonly FeedbackPlayer AnimateStartedFeedback = new(new SoundFeedback("sounds/reward"));
    internal SceneObject LockIcon = null!, MessageObject = null!;
    internal Label MessageText = null!;
    internal int UnlockLevel;
    Sequence? message;

    internal static SkillLock On(SkillView view)
    {
        if (view.Get<SkillLock>() is { } known) return known;
        var padlock = new SkillLock();
        view.Object.Holding(
                Ui.Icon("icons/lock").Anchored(Alignment.TopRight).Inactive().As(out padlock.LockIcon),
                Ui.Image(Plates.Panel(Theme.Orange, Theme.SmallRadius)).Sized(250, 120).Pinned(Alignment.Top, y: 72)
                    .Holding(Ui.Label(size: Theme.SmallText).Stretched(Theme.Gap / 2).As(out padlock.MessageText))
                    .Inactive().As(out padlock.MessageObject))
            .With(padlock).With(padlock.AnimateStartedFeedback).Calls<SkillView>(skill => skill.OnSkillMessagePressed());
        return padlock;
    }

    internal void Tell()
    {
        if (!LockIcon.Active) return;
        message?.Kill();
        MessageObject.Active = true;
        MessageObject.Transform.LocalScale = Vector3.Zero;
        message = Tweens.Sequence().BindTo(this)
            .Append(MessageObject.Transform.TweenScale(1, PopSeconds).Eased(Ease.OutBack))
            .Wait(MessageSeconds - PopSeconds)
            .Append(MessageObject.Transform.TweenScale(0, PopSeconds).Eased(Ease.OutCubic))
            .Call(() => MessageObject.Active = false);
    }
}

public static class SkillLockExtensions
{
    /// <summary>How far the tile swells and shrinks as it unlocks, and the seconds of each move.</summary>
    const float Swollen = 1.2f, Shrunk = 0.8f, MoveSeconds = 0.3f;

    extension(SkillView view)
    {
        public void SetLocked(bool locked, int level)
        {
            var padlock = SkillLock.On(view);
            padlock.LockIcon.Active = locked;
            padlock.UnlockLevel = level;
            padlock.MessageText.Text = Texts.Format("robot.skill.locked", level);
            view.Get<Button>()?.Interactable = locked;
        }

        public void OnSkillMessagePressed() => SkillLock.On(view).Tell();
        public bool WillBeAnimated(int level) => SkillLock.On(view).UnlockLevel == level;

        /// <summary>Appends the unlocking, if that level brings it.</summary>
        public void Animate(Sequence sequence, int level)
        {
            if (!view.WillBeAnimated(level)) return;
            sequence.Call(Unlock)
                .Append(view.Transform.TweenScale(Swollen, MoveSeconds).Eased(Ease.OutBack))
                .Append(view.Transform.TweenScale(Shrunk, MoveSeconds).Eased(Ease.InBack))
                .Append(view.Transform.TweenScale(1, MoveSeconds).Eased(Ease.InBack));

            void Unlock()
            {
                view.SetLocked(false, level);
                SkillLock.On(view).AnimateStartedFeedback.Play();
            }
        }
    }
}
