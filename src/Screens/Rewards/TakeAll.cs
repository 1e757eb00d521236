namespace Screens;

/// <summary>Shows a button only while it has prizes enough to take. Each has a button of its own too.</summary>
sealed class TakeAll : Badges
{
    const string AllTerm = "reward.all";

    SceneObject button = null!;
    TranslatedText caption = null!;
    Func<int> countWaiting = null!;
    int fewest;

    /// <param name="watch">Goes to whatever holds the button, and shows it.</param>
    public static SceneObject Build<T>(Func<int> countWaiting, Action<T> take, out TakeAll watch, int fewest = 2) where T : Component
    {
        var button = Ui.Button(AllTerm, Theme.Green).Named("TakeAll").Sounding("sounds/reward").Calls(take).Inactive();
        watch = new() { button = button, countWaiting = countWaiting, fewest = fewest };
        button.Require<Button>().Gives = true;
        button.Having(out watch.caption);
        return button;
    }

    public override void Refresh()
    {
        int waiting = countWaiting();
        button.Active = waiting >= fewest;
        caption.Term = waiting > 1 ? AllTerm : PriceButton.TakeTerm;
    }
}
