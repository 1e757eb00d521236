using Game;

namespace Content;

/// <summary>
/// A task: what to do, how far it is, what it pays; and a button to go there, one to claim it, or a mark that it is done.
/// </summary>
public sealed class TaskRow : Component
{
    const float TakenAlpha = 0.6f;

    public Image Icon = null!;
    public Label Description = null!, ProgressText = null!;
    public Slider Bar = null!;
    public PrizeTile Tile = null!;
    public Button ClaimButton = null!, GoButton = null!;
    public SceneObject TakenMark = null!;
    public UiGroup Fading = null!;

    public ClaimState State { get; private set; }

    /// <param name="leadsSomewhere">An unfinished task offers to go where it is done.</param>
    public void Show(string description, int progress, int target, Prize? prize, bool isTaken, bool leadsSomewhere = true)
    {
        State = ClaimView.StateOf(progress >= target, isTaken);
        Description.Text = description;
        ProgressText.Text = $"{Math.Min(progress, target)} / {target}";
        Bar.Fraction = target > 0 ? Maths.Clamp01((float)progress / target) : 1;
        Bar.Object.Active = !isTaken;
        Tile.Show(prize);
        GoButton.Object.Active = State == ClaimState.Locked && leadsSomewhere;
        ClaimButton.Object.Active = State == ClaimState.Ready;
        TakenMark.Active = isTaken;
        Fading.Alpha = isTaken ? TakenAlpha : 1;
    }
}
