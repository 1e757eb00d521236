/*
 * Shows its object while an on-boarding state lasts and waits in a routine until the screen is no
 * longer in portrait. After a pause it asks the context for the next state, so Initialize has to
 * come before EnterState.
 */
using System.Collections;

namespace Game;

/// <summary>Asks for a wide window, and is content a moment after it gets one.</summary>
public sealed class DeviceOrientationOnBoard : Script, IOnBoardingElement
{
    public bool HideOnStart = true;
    public List<string> States = [];

    /// <summary>Real seconds.</summary>
    public float SecondsBeforeStateChange = 1;

    OnBoardingContext? context;

    public IReadOnlyList<string> OnBoardingStatesTargets => States;

    public void Initialize(OnBoardingContext context)
    {
        this.context = context;
        if (HideOnStart) Object.Active = false;
    }

    public void EnterState(OnBoardingState state)
    {
        Object.Active = true;
        Run(AwaitTurn());
    }

    public void ExitState(OnBoardingState state)
    {
        // Ends a wait still under way, which could otherwise trigger a further state after this
        // one was left.
        StopAll();
        Object.Active = false;
    }

    IEnumerator AwaitTurn()
    {
        while (Screen.Orientation is ScreenOrientation.Portrait or ScreenOrientation.PortraitUpsideDown) yield return null;
        yield return Wait.RealSeconds(SecondsBeforeStateChange);
        context?.TriggerNextState();
    }
}
