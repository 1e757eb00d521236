namespace Game;

public static class TutorialExtensions
{
    extension(ScreenTutorialController guide)
    {
        public void UpdateScreen() => guide.UpdateTargetButton();
    }

    extension(OnBoardingStatesConfig lessons)
    {
        public bool IsLastState(string? name) => lessons.GetStateIndex(name) + 1 == lessons.OnBoardingStates.Count;
    }
}
