using System.Runtime.CompilerServices;

namespace Game;

/// <summary>A robot's own skill that works only from a certain level on. In the game it works from the first.</summary>
public static class SkillLock
{
    /// <summary>How far the tile swells and shrinks as it unlocks, and the seconds of each move.</summary>
    const float Swollen = 1.2f, Shrunk = 0.8f, MoveSeconds = 0.3f;

    static readonly ConditionalWeakTable<SkillView, StrongBox<int>> unlockLevels = [];

    extension(SkillView view)
    {
        public void SetLocked(bool locked, int level)
        {
            view.LockIcon.Active = locked;
            unlockLevels.GetOrAdd(view, _ => new()).Value = level;
            view.Get<Button>()?.Interactable = locked;
            view.MessageText?.Text = Texts.Format("robot.skill.locked", level);
        }

        public bool WillBeAnimated(int level) => unlockLevels.GetOrAdd(view, _ => new()).Value == level;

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
                view.AnimateStartedFeedback?.Play();
            }
        }
    }
}
