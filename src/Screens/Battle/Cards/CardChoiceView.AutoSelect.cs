using System.Collections;

namespace Screens;

// The countdown after which the game chooses by itself, for a player who has switched it on.
public sealed partial class CardChoiceView
{
    public bool AutoSelectEnabled;

    /// <summary>Seconds before the automatic pick.</summary>
    public int AutoSelectCountdown = 3;

    /// <summary>Seconds for which its card sparkles before it is taken.</summary>
    public float AutoSelectDuration;

    public UIConditionalTimer? TimerView;

    Routine? autoSelect;

    void OnAutoSelectToggled()
    {
        AutoSelectEnabled = !AutoSelectEnabled;
        foreach (var element in elements) element.StopRemoteSelect();
        RestartAutoSelect();
    }

    void RestartAutoSelect()
    {
        TimerView?.UpdateState(AutoSelectEnabled);
        Stop(autoSelect);
        if (AutoSelectEnabled && context is { CardsToSelect.Count: > 0 } offer) autoSelect = Run(CountDown(offer));
    }

    IEnumerator CountDown(CardSelectContext offer)
    {
        for (int left = AutoSelectCountdown; left > 0; left--)
        {
            TimerView?.UpdateTimer(left);
            yield return Wait.RealSeconds(1);

            // Nothing is chosen behind an advertisement or a popup.
            while (!elements[0].Button.IsReachable) yield return null;
        }
        TimerView?.UpdateTimer(0);
        elements[AutomaticPick.From(offer)].SelectAbilityRemote(AutoSelectDuration);
    }
}
