namespace Content;

/// <summary>The large picture of the prize at the end of a bar of points: how far off it is, its button, or that it is taken.</summary>
public sealed class FinalPrizeCard : Component
{
    public const string MissingTerm = "finalPrize.missing";

    public Image Picture = null!;
    public Label Caption = null!, MissingText = null!;

    /// <summary>A line under the caption.</summary>
    public TranslatedText About = null!;

    public Button CollectButton = null!;
    public SceneObject Aura = null!, MissingMark = null!, TakenMark = null!;

    public ClaimState State { get; private set; }

    public void Show(int points, int goal, bool isTaken)
    {
        State = ClaimView.StateOf(points >= goal, isTaken);
        MissingText.Text = Texts.Format(MissingTerm, Math.Max(0, goal - points));
        MissingMark.Active = State == ClaimState.Locked;
        CollectButton.Object.Active = Aura.Active = State == ClaimState.Ready;
        TakenMark.Active = isTaken;
    }
}
