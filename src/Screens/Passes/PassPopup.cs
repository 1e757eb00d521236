using System.Collections;

namespace Screens;

/// <summary>What the island and the escort pass share: a track of rows that opens on the first with something left, and an offer.</summary>
public abstract class PassPopup : GUIPopup
{
    /// <summary>A whole pass at once would hold up the opening.</summary>
    const int RowsAFrame = 5;

    const float RowHeight = 220, BarHeight = 124, OfferHeight = 132;

    protected RewardTrack Track = null!;
    protected Slider ProgressSlider = null!;
    SceneObject passBoughtText = null!;
    Button passOfferButton = null!, takeAll = null!;
    Label levelText = null!, progressText = null!;
    int rowsMade;

    /// <summary>What was taken so far, while everything is taken at once.</summary>
    List<Prize?>? taken;

    /// <summary>Reached or not; -1 when all that the player can have is taken.</summary>
    protected abstract int FirstUnclaimedIndex { get; }

    protected abstract int RowCount { get; }

    /// <summary>The cell that was pressed last.</summary>
    internal Component? Pressed { get; set; }

    /// <summary>Levels down a rail, and a lane of rewards for each track.</summary>
    private protected SceneObject Page(PopupType type, string term, Swatch colours, SceneObject art, string measure,
        PassLane[] lanes, Func<SceneObject> row)
    {
        var offer = Ui.Button(Theme.Yellow, Theme.Radius, Ui.Text("pass.unlock", Theme.ButtonText).Stretched(Theme.Gap))
            .Named("Unlock").Sized(0, OfferHeight).Flexible(1.3f).As(out passOfferButton)
            .Calls<PassPopup>(it => it.OnShowPassOffer());
        var all = TakeAll.Build<PassPopup>(CountWaiting, it => it.TakeAllRewards(), out var watch, fewest: 1)
            .Sized(0, OfferHeight).Flexible().As(out takeAll);
        var owned = Ui.Title("pass.owned", Theme.LabelText).Flexible().Inactive().As(out passBoughtText);
        var lines = Ui.Column(
            PassWidgets.Standing(measure, out levelText, out ProgressSlider, out progressText),
            PosterPage.Sentence($"{term}.about"),
            Ui.Row(gap: Theme.Gap / 2, offer, all, owned).Sized(PosterPage.LineWidth, OfferHeight).With(watch));

        var list = Ui.Image(Plates.Well(Theme.Radius)).Named("Lanes").Stretched(0, 0, 0, BarHeight + Theme.Gap);
        var headings = Ui.Box("Headings").Stretched().With(new EvenLetters());
        foreach (var (index, lane) in lanes.Index())
        {
            list.Holding(PassWidgets.Lane(index, lanes.Length).Holding(PassWidgets.Band(lane).Stretched(Theme.Gap / 2)));
            headings.Holding(PassWidgets.Lane(index, lanes.Length)
                .Holding(PassWidgets.Heading(lane).Across(Alignment.Top, PassWidgets.HeadingHeight, -Theme.Gap / 2, Theme.Gap / 2)));
        }
        list.Holding(headings, Ui.Track(row, RowHeight, PassWidgets.RailShare / 2).As(out Track)
            .Stretched(0, 0, PassWidgets.HeadingHeight + Theme.Gap / 2, Theme.Gap / 2));

        var rewards = Ui.Box().Holding(list, PassBottomBar.Build(type, BarHeight).Across(Alignment.Bottom, BarHeight));
        return Ui.Page(type, term, PosterPage.Build(colours, art, lines, rewards), this, Theme.Orange).Toned(colours);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Run(Unroll());
    }

    protected List<T> Rows<T>() where T : PassElement => Track.Fill<T>(rowsMade);

    internal void TakeAllRewards()
    {
        if (IsHidden) return;
        taken = [];
        ClaimAll();
        var all = taken;
        taken = null;
        RefreshPass();
        GiftPopup.Show(Prizes.Merge(all), ProgressSlider);
    }

    /// <summary>Claims whatever is reached and owned, and not collected yet.</summary>
    protected abstract void ClaimAll();

    public abstract void RefreshPass();
    public abstract void OnShowPassOffer();

    protected void ShowOwnership(bool ownsAll)
    {
        passOfferButton.Object.Active = passOfferButton.Interactable = !ownsAll;

        // Beside a reward that waits it would read as if nothing were left to do.
        passBoughtText.Active = ownsAll && CountWaiting() == 0;
    }

    protected void ShowStanding(int level, int done, int needed)
    {
        levelText.Text = $"{level}";
        ProgressSlider.Value = needed > 0 ? (float)done / needed : 1;
        progressText.Text = needed > 0 ? $"{done}/{needed}" : Texts.Translate("pass.complete");
    }

    /// <param name="pass">Its name for the analytics and the log.</param>
    protected void GiveReward(PassReward reward, string pass)
    {
        var prize = Prizes.Of(reward.Type, reward.Amount);
        if (taken is not null)
        {
            Prizes.Give(prize, $"{pass}Progress");
            taken.Add(prize);
            return;
        }
        GiftPopup.Give(prize, Pressed ?? this, $"{pass}Progress");
        RefreshPass();
    }

    IEnumerator Unroll()
    {
        do
        {
            rowsMade = Math.Min(RowCount, rowsMade + RowsAFrame);
            RefreshPass();
            yield return null;
        }
        while (rowsMade < RowCount);

        if (Rows<PassElement>().ElementAtOrDefault(FirstUnclaimedIndex) is not { } row) yield break;
        Require<FocusScope>().First = CountWaiting() > 0 ? takeAll : row.Cells[0].Claim.Button;
        Track.Reveal(FirstUnclaimedIndex);
    }

    int CountWaiting() => Rows<PassElement>().Sum(row => row.Cells.Count(cell => cell.State == PassElementState.Available));
}
