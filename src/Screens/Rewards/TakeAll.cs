namespace Screens;

/// <summary>Shows a button only while it would take more than one prize, since each has a button of its own.</summary>
sealed class TakeAll : Badges
{
    SceneObject button = null!;
    Func<int> countWaiting = null!;

    /// <param name="watch">Goes to whatever holds the button, and shows it.</param>
    public static SceneObject Build<T>(Func<int> countWaiting, Action<T> take, out TakeAll watch) where T : Component
    {
        var button = Ui.Button("reward.all", Theme.Green).Named("TakeAll").Sounding("sounds/reward").Calls(take).Inactive();
        watch = new() { button = button, countWaiting = countWaiting };
        return button;
    }

    public override void Refresh() => button.Active = countWaiting() > 1;
}
