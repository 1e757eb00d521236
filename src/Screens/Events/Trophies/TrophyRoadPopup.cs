using System.Collections;
using static Game.ServiceLocator;

namespace Screens;

/// <summary>What the trophy road and its short form for a new player share: the rows, the counters, the hint and the ways out.</summary>
public abstract class TrophyRoadPopup : GUIPopup
{
    /// <summary>How many rows on each side of the target pop in with it.</summary>
    const int PopReach = 2;

    /// <summary>More than a window shows. The nearest to the target come with the page; all together would hold up its opening.</summary>
    const int RowsPerFrame = 12;

    const float PopSeconds = 0.2f, SecondsBetweenPops = 0.1f;

    internal static readonly Swatch Velvet = new(0x8A50E6, 0x3A2A8C);

    internal ScrollView ScrollRect = null!;
    internal WalletView Wallet = null!;

    internal Label InfoMessageToUnlock = null!;
    RisingHint infoMessage = null!;
    TrophyRoadSummary summary = null!;
    PathToFameUIElement?[] rows = [];

    /// <summary>From the top of the list. Those far from the target are missing for a moment.</summary>
    public IReadOnlyList<PathToFameUIElement> Rows => [.. rows.OfType<PathToFameUIElement>()];

    /// <summary>The place in the list of the row that it opened on.</summary>
    public int TargetIndex { get; private set; }

    protected static IReadOnlyList<TrophyElement> Steps => GetManager<TrophyManager>().GetSquadData();
    protected static PathToFameModelController Road => TrophyManager.Road;

    protected UiRect ContentPanel => ScrollRect.Content!;

    /// <summary>The height of the content at which the target row shows.</summary>
    protected float SavedPosition { get; private set; }

    /// <summary>A great cup with the player's standing, and beside or under it the list of steps.</summary>
    protected SceneObject Page(PopupType type, Currency[] counters, params SceneObject[] overList)
    {
        var hint = Ui.Panel(Theme.Red).Sized(860, 120).Pinned(Alignment.Centre).Inactive()
            .With(new UiGroup { TakesTouches = false }).With(new RisingHint()).As(out infoMessage)
            .Holding(Ui.Label().Stretched(Theme.Gap, Theme.Gap, 0, Theme.Lift).As(out InfoMessageToUnlock));
        var road = Ui.Image(Plates.Well(Theme.Radius)).Named("Road")
            .Holding(Ui.List(gap: 0).Stretched(Theme.Border).As(out ScrollRect))
            .Holding([.. overList, hint])
            .ByShape(
                tall => tall.Stretched(0, 0, TrophyRoadSummary.Height + Theme.Gap, 0),
                wide => wide.Stretched(TrophyRoadSummary.Width + Theme.Margin, 0, 0, 0));
        var content = Ui.Box().Holding(TrophyRoadSummary.Build().As(out summary), road);
        return Ui.Page(type, "trophyRoad.title", content, this, Theme.Purple, counters).Toned(Velvet).Having(out Wallet);
    }

    protected abstract SceneObject BuildRow();

    /// <param name="steps">From the top of the list.</param>
    protected void BuildList(List<int> steps, int targetStep)
    {
        summary.Refresh();
        if (steps.Count == 0) return;

        rows = new PathToFameUIElement?[steps.Count];
        foreach (int _ in steps) Objects.Build(() => Ui.Box("Place").High(PathToFameUIElement.Height), ContentPanel.Object);
        TargetIndex = Math.Max(0, steps.IndexOf(targetStep));
        var building = BuildRows(steps);
        building.MoveNext();
        SnapTo(TargetIndex);
        FocusNearestReward();
        Run(ShowElementsWithDelay(TargetIndex));
        Run(building);
    }

    /// <summary>Puts that row in the middle of the window, as far as the list reaches.</summary>
    protected void SnapTo(int position)
    {
        Layout.AllNow();
        ScrollRect.VerticalPosition = ScrollRect.PositionOf(rows[position]!.UiRect).Y;
        SavedPosition = ContentPanel.AnchoredPosition.Y;
    }

    public virtual void OnRewardReceived()
    {
        summary.Refresh();
        Focus.PassTo(FocusNearestReward().Button);
    }

    public void MessageToUnlock(int levelNumber)
    {
        InfoMessageToUnlock.Text = $"{Texts.Translate("achieve")} {levelNumber} {Texts.Translate("to_unlock")}";
        OnSkillMessage1Pressed();
    }

    /// <summary>For a row whose reward is shown elsewhere.</summary>
    public void ClosePopup() => Hide();

    /// <summary>The trophies of the step before it.</summary>
    protected static int StartOf(int step) => step > 0 ? Steps[step - 1].TrophyCount : 0;

    IEnumerator BuildRows(List<int> steps)
    {
        int built = 0;
        foreach (int at in Enumerable.Range(0, steps.Count).OrderBy(at => Math.Abs(at - TargetIndex)))
        {
            rows[at] = Objects.Build(() => BuildRow().Stretched(), ContentPanel.Object.Children[at]).Require<PathToFameUIElement>();
            rows[at]!.Initialize(Steps[steps[at]], StartOf(steps[at]), steps[at], this);
            if (++built % RowsPerFrame == 0) yield return null;
        }
    }

    /// <returns>The step to press next.</returns>
    PathToFameUIElement FocusNearestReward()
    {
        var target = rows[TargetIndex]!;
        var ready = Rows.Where(row => row.State == ClaimState.Ready).MinBy(row => Math.Abs(row.Index - target.Index));
        Get<FocusScope>()?.First = (ready ?? target).Button;
        return ready ?? target;
    }

    IEnumerator ShowElementsWithDelay(int targetIndex)
    {
        var cells = Enumerable.Range(targetIndex - PopReach, 2 * PopReach + 1).Select(at => rows.ElementAtOrDefault(at)?.CellRoot).ToList();

        // Not to nothing, or the keys would not find the target, and lead the list to another row.
        foreach (var cell in cells) cell?.LocalScale = new(1e-3f);
        foreach (var cell in cells)
        {
            yield return Wait.Seconds(SecondsBetweenPops);
            cell?.TweenScale(1, PopSeconds).Eased(Ease.OutBack);
        }
    }

    void OnSkillMessage1Pressed() => infoMessage.Rise();
}
