/*
 * Pairs spots with real buttons by index: Build fixes the spots and their order, and SetButtons
 * tells which buttons they stand for.
 */
namespace Screens;

/// <summary>Leaves the player a choice among a few buttons.</summary>
public sealed class MultipleSpotTouchBlocker : SpotTouchBlocker
{
    internal List<TranslatingButton> Buttons = [];

    List<Button> actualButtons = [];

    protected override float Interval => 1.1f;
    protected override IReadOnlyList<TranslatingButton> InvisibleButtons => Buttons;
    protected override IReadOnlyList<Button?> ActualButtons => actualButtons;

    public static SceneObject Build(SceneObject[] spots) => Guiding.Blocking([.. spots.Select(spot => spot.With(new ButtonKeys()))])
        .With(new MultipleSpotTouchBlocker { Buttons = [.. spots.Select(spot => spot.Require<TranslatingButton>())] });

    /// <param name="additionalAction">Runs after the pressed one.</param>
    public void SetButtons(List<Button> buttons, Action? additionalAction = null)
    {
        // Pairs need equal counts: with two spots and three buttons it logs an error and leaves
        // the earlier pairs as they are.
        if (buttons.Count != Buttons.Count)
        {
            Log.Error("[SpotBlocker] Invisible and actual button count dont match.", this);
            return;
        }
        StopFollowing();
        actualButtons = [.. buttons];
        foreach (var (button, actual) in Buttons.Zip(buttons))
        {
            // Drops the action of an earlier SetButtons, which would otherwise run beside the new
            // one.
            button.Clicked.RemoveAll();
            if (additionalAction is not null) button.Clicked.Add(additionalAction);
            button.TakeKeysOf(actual);
        }
    }
}
