namespace Screens;

/// <summary>Stops the battle to show a control, until the player uses that or waves the lesson away.</summary>
/// <param name="step">The step of the tutorial that it stands for.</param>
public abstract class ControlLessonPopup(string step) : GUIPopup
{
    bool isLearnt;

    internal string TutorialActionName => step;

    public override void GoBack() => Finish();
    public override void CloseButton_OnClick() => Finish();

    /// <summary>While it enters it cannot hide, and the player may not try again: it keeps asking.</summary>
    protected void Finish() => isLearnt = true;

    protected void ReportStep()
    {
        if (ServiceLocator.TryGetManager(out TutorialManager? tutorial)) tutorial.TriggerActionCompleted(TutorialActionName);
    }

    protected override void OnFrame(float dt)
    {
        if (isLearnt) Hide(DefaultDelay, isNeedUnscaledDeltaTime: true);
    }
}
