/*
 * Builds the page of the season pass and keeps it in step with the counter of SeasonPassManager.
 * Build makes the widgets and leaves them in fields; each activation then fills both panels from
 * the manager's rows, picks the cell to centre on and starts the entrance. After a delay the track
 * glides to that cell, and OnFrame offers a way back once the player has scrolled off. The cells
 * claim by themselves and call back only to close the popup or to fly money to the wallet.
 */
using Content;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The season pass: free rewards over golden ones, along a bar that the season's points fill.</summary>
public sealed class SeasonPassPopup : GUIPopup
{
    const float ReturnSeconds = 0.3f, EntrySeconds = 0.2f, EntriesApart = 0.1f;

    /// <summary>What each frame leaves of a fling.</summary>
    const float ScrollSpeedMultiplier = 0.2f;

    /// <summary>The number of cells on either side of the player's level that make an entrance.</summary>
    const int EntryReach = 2;

    /// <summary>The share of the track within which it counts as being at the player's level.</summary>
    const float NearHome = 0.001f;

    const string Points = "icons/season-points";

    static readonly Swatch Aurora = new(0xE860A8, 0x5A2A9C);

    ScrollView scrollRect = null!;
    SceneObject freePassPanelRoot = null!, goldenPassPanelRoot = null!, buttonLeft = null!, buttonRight = null!;
    Label levelNumberText = null!, progressText = null!;
    Slider slider = null!;
    WalletView wallet = null!;

    /// <summary>
    /// The last free cell whose stretch starts below the counter: with starts 0, 10, 25 and 45 and
    /// a count of 30, the third. A count of 0 is above no start, so on a first opening this stays
    /// null and Home is 0.
    /// </summary>
    UiRect? target;
    Tween? returning;

    /// <summary>The position of the track with the player's level in the middle, as far as it reaches.</summary>
    float Home => target is null ? 0 : scrollRect.PositionOf(target).X;

    public static SceneObject Build()
    {
        var popup = new SeasonPassPopup();
        var lines = Ui.Column(
            PassWidgets.Standing(Points, out popup.levelNumberText, out popup.slider, out popup.progressText, isGoal: true),
            PosterPage.Sentence("pass.season.about"),
            Ui.Button("pass.escort", Theme.Blue).Wide(PosterPage.LineWidth).Calls<SeasonPassPopup>(it => it.OnButtonActivatePressed()));
        var steps = Ui.Row(Ui.Column(gap: 0,
            Ui.Row(gap: 0).As(out popup.freePassPanelRoot), Ui.Row(gap: 0).As(out popup.goldenPassPanelRoot)));
        var rewards = Ui.Image(Plates.Well(Theme.Radius)).Holding(
            Lane(PassLane.Free, Alignment.Top),
            Lane(PassLane.Golden, Alignment.Bottom),
            Ui.Scroll(steps).Stretched(Theme.Gap / 2).As(out popup.scrollRect),
            Return("Left", Alignment.BottomLeft, Theme.Gap).Calls<SeasonPassPopup>(it => it.ScrollLeft()).As(out popup.buttonLeft),
            Return("Right", Alignment.BottomRight, -Theme.Gap).Calls<SeasonPassPopup>(it => it.ScrollRight()).As(out popup.buttonRight));
        popup.buttonRight.Find("Icon")!.Transform.Rotate(new(0, 0, 180));
        var content = PosterPage.Build(Aurora, PosterPage.Emblem("icons/season"), lines, rewards);
        return Ui.Page(PopupType.SeasonPopup, "pass.season", content, popup, Theme.Purple).Toned(Aurora).Having(out popup.wallet);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        // Redraws the header alone; the cells take a new count at the next activation. Level
        // raises no signal, but the manager writes it before the bounds, so a raise from a bound
        // already finds the new level.
        Listen(SeasonPassManager.Changed, ShowProgress);
        InitializeScreen();
        this.CallAfter(DefaultDelay, unscaled: true, ReturnHome);
    }

    protected override void OnFrame(float dt)
    {
        if (scrollRect.Velocity != Vector2.Zero) scrollRect.Velocity *= ScrollSpeedMultiplier;
        // Positive when home lies further to the right. It counts as 0 while hidden or gliding, so
        // neither button shows then.
        float away = IsHidden || returning is not null ? 0 : Home - scrollRect.HorizontalPosition;
        (buttonRight.Active, buttonLeft.Active) = (away > NearHome, away < -NearHome);
    }

    /// <summary>For coins or gems that were just given: their counter waits for them.</summary>
    public void FlyToBank(Prize prize, Component from) => wallet.Collect(prize, from);

    /// <summary>
    /// A cell calls this before it opens a chest on the stage, and shows the popup again once the
    /// chest is drawn.
    /// </summary>
    public void ClosePopup() => Hide();

    void InitializeScreen()
    {
        var season = GetManager<SeasonPassManager>();
        var (free, golden) = (season.GetFreePassData(), season.GetGoldPassData());
        var freeCells = freePassPanelRoot.KeepChildren<UIFreePassElement>(free.Count, new(UIFreePassElement.Build));
        var goldenCells = goldenPassPanelRoot.KeepChildren<UIGoldenPassElement>(golden.Count, new(UIGoldenPassElement.Build));
        foreach (var (i, cell) in freeCells.Index())
        {
            int from = i > 0 ? free[i - 1].CountToUnlock : 0;
            cell.Initialize(free[i], from, i);
            if (from < SeasonPassManager.Count) target = cell.UiRect;
        }
        // The index comes before the start here, the reverse of the free cells. Both are integers,
        // so swapped arguments would still compile.
        foreach (var (i, cell) in goldenCells.Index())
            cell.Initialize(golden[i], i, i > 0 ? golden[i - 1].CountToUnlock : 0);
        ShowProgress();
        ShowElementsWithDelay(free.FindIndex(row => row.CountToUnlock >= SeasonPassManager.Count));
    }

    void ShowElementsWithDelay(int targetIndex)
    {
        // Only the free lane makes an entrance. A target index of 3 picks indices 1 to 5, which
        // wait 0.1 to 0.5 seconds in turn.
        var cells = freePassPanelRoot.AllInChildren<PassCell>().Where((_, index) => Math.Abs(index - targetIndex) <= EntryReach);
        foreach (var (turn, cell) in cells.Index())
        {
            // Shrunk at once, or the cell would stand at full size until its turn came.
            cell.Transform.LocalScale = Vector3.Zero;
            Tweens.Sequence().BindTo(cell).Wait((turn + 1) * EntriesApart)
                .Append(cell.Transform.TweenScale(1, EntrySeconds).Eased(Ease.OutBack));
        }
    }

    void ShowProgress()
    {
        var (count, max) = (SeasonPassManager.Count, SeasonPassManager.Max);
        levelNumberText.Text = $"{SeasonPassManager.Level}";
        // Measured from 0, not from Min: 30 of 45 fills two thirds here, while the third cell's
        // own bar shows 5 of 20. The floor of 1 avoids dividing by a Max of 0.
        slider.Value = Maths.Clamp01((float)count / Math.Max(1, max));
        progressText.Text = $"{count}/{max}";
    }

    void ScrollLeft() => ReturnHome();
    void ScrollRight() => ReturnHome();

    void ReturnHome()
    {
        // A press can come during a glide, and two tweens would then move the track at once.
        returning?.Kill();
        returning = scrollRect.TweenHorizontal(Home, ReturnSeconds).Eased(Ease.InQuad).OnComplete(() => returning = null);
    }

    void OnButtonActivatePressed()
    {
        if (!IsHidden) GUIManager.ShowPopupOnce(PopupType.EscortPassOfferPopup);
    }

    static SceneObject Return(string name, Alignment corner, float x) =>
        Ui.IconButton("icons/back", Theme.Blue).Named(name).Anchored(corner, x, Theme.Gap).Inactive();

    static SceneObject Lane(PassLane lane, Alignment edge) =>
        PassWidgets.Band(lane).Across(edge, SeasonPassCell.LaneHeight, edge.Anchor.Y > 0 ? -Theme.Gap / 2 : Theme.Gap / 2, Theme.Gap / 2)
            .Holding(PassWidgets.Heading(lane).Wide(360).Anchored(edge, y: edge.Anchor.Y > 0 ? -Theme.Gap / 2 : Theme.Gap / 2));
}
