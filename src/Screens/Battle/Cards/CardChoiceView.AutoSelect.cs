using System.Collections;

namespace Screens;

// The countdown after which the game chooses by itself, for a player who has switched it on.
public sealed partial class CardChoiceView
{
    /// <summary>Seconds before the automatic pick.</summary>
    const int AutoSelectCountdown = 3;

    /// <summary>Seconds for which its card sparkles before it is taken.</summary>
    const float AutoSelectDuration = 0.5f;

    UIConditionalTimer timer = null!;
    bool isAutomatic;
    Routine? autoSelect;

    void OnAutoSelectToggled()
    {
        isAutomatic = !isAutomatic;
        foreach (var element in elements) element.StopRemoteSelect();
        RestartAutoSelect();
    }

    void RestartAutoSelect()
    {
        timer.UpdateState(isAutomatic);
        Stop(autoSelect);
        if (isAutomatic && context is { CardsToSelect.Count: > 0 } offer) autoSelect = Run(CountDown(offer));
    }

    IEnumerator CountDown(CardSelectContext offer)
    {
        for (int left = AutoSelectCountdown; left > 0; left--)
        {
            timer.UpdateTimer(left);
            yield return Wait.RealSeconds(1);

            // Nothing is chosen behind an advertisement or a popup.
            while (!elements[0].Button.IsReachable) yield return null;
        }
        timer.UpdateTimer(0);
        elements[AutomaticPick.From(offer)].SelectAbilityRemote(AutoSelectDuration);
    }
}
