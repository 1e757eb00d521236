/*
 * Lists the escort's missions next to the attempts that are left and the button of the escort
 * pass. Build makes the page with an empty grid, and OnStarted fills it with a stage for each
 * mission and tells each its index. A press on a stage's play button comes back through
 * OnStageSelected, which passes that index on to Departure.
 */
namespace Screens;

/// <summary>The missions of the escort, their stars and what those still pay.</summary>
public sealed class EscortEventPopup : GUIPopup
{
    internal static readonly Swatch Canyon = new(0xF08A3A, 0x8C2F3C);
    static readonly Vector2 TallCell = new(504, 348), WideCell = new(544, 594);

    SceneObject stageRoot = null!;
    Button pass = null!;

    public static SceneObject Build()
    {
        var popup = new EscortEventPopup();
        var lines = Ui.Column(gap: Theme.Gap / 2,
            PosterPage.Sentence("escort.about", height: 156),
            EscortEventAttemptsView.Build(),
            Ui.Button("pass.escort", Theme.Blue, Ui.Icon("icons/cargo")).Sized(PosterPage.LineWidth, 114)
                .Calls<EscortEventPopup>(it => it.EscortPassButton_OnClick()).MarkedWhile(static () => EscortPassPopup.HasGift)
                .As(out popup.pass));
        var stages = Ui.Grid(2, TallCell, Theme.Gap).Named("Stages").With(new StaggeredEntry()).As(out popup.stageRoot)
            .Placed(new(default, TallCell, Columns: 2), new(default, WideCell, Columns: 3));
        var content = PosterPage.Build(Canyon, PosterPage.Emblem("icons/cargo"), lines, Ui.Box().Holding(stages));
        return Ui.Page(PopupType.EscortEventPopup, "event.escort", content, popup, Theme.Orange).Toned(Canyon);
    }

    protected override void OnStarted()
    {
        int count = ServiceLocator.GetManager<EscortModeManager>().MissionsCount;
        var stages = stageRoot.KeepChildren<EscortStageElement>(count, new(EscortStageElement.Build));
        foreach (var (index, stage) in stages.Index()) stage.Initialize(index);
        // A waiting gift puts the focus on the pass; otherwise it goes to the last stage with an
        // active play button, which is the furthest open mission. Without such a stage First
        // becomes null, and without a FocusScope nothing is assigned.
        Get<FocusScope>()?.First = EscortPassPopup.HasGift ? pass : stages.FindLast(stage => stage.PlayButton.Object.Active)?.PlayButton;
    }

    internal void OnStageSelected(EscortStageElement stage)
    {
        // A press that arrives while the popup is hidden starts nothing. The departure is not
        // awaited.
        if (!IsHidden) Departure.TryEscort(stage.StageIndex).Forget();
    }

    void EscortPassButton_OnClick() => GUIManager.ShowPopupOnce(PopupType.EscortPassPopup);
}
