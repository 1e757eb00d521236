/*
 * Adds shorthands to tutorial types: a refresh of the target button and two yes-or-no questions.
 */
namespace Game;

public static class TutorialExtensions
{
    extension(ScreenTutorialController guide)
    {
        public void UpdateScreen() => guide.UpdateTargetButton();
    }

    extension(TutorPopup lesson)
    {
        /// <summary>It opens as the battle begins.</summary>
        public bool Instant => lesson.Time <= 0;
    }

    extension(OnBoardingStatesConfig lessons)
    {
        // Among three states index 2 is the last, as 2 + 1 equals the count.
        public bool IsLastState(string? name) => lessons.GetStateIndex(name) + 1 == lessons.OnBoardingStates.Count;
    }
}
