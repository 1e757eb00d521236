using System.Collections;

namespace Screens;

/// <summary>What the island and the escort pass share: a track of rows that opens on the first with something left, and an offer.</summary>
public abstract class PassPopup : GUIPopup
{
    /// <summary>A whole pass at once would hold up the opening.</summary>
    const int RowsAFrame = 5;

    const float RowHeight = 220, HeadingHeight = 96, BarHeight = 124;

    protected RewardTrack Track = null!;
    protected Slider ProgressSlider = null!;
    SceneObject passBoughtText = null!, passOfferText = null!;
    Button passOfferButton = null!;
    Label levelText = null!, progressText = null!;
    int rowsMade;

    /// <summary>Reached or not; -1 when all that the player can have is taken.</summary>
    protected abstract int FirstUnclaimedIndex { get; }

    protected abstract int RowCount { get; }

    /// <summary>Levels down a rail, and a lane of rewards for each track.</summary>
    private protected SceneObject Page(PopupType type, string term, Swatch colours, SceneObject art, string measure,
        PassLane[] lanes, Func<SceneObject> row)
    {
        var offer = Ui.Button(Theme.Yellow, Theme.Radius,
                Ui.Text("pass.unlock", Theme.ButtonText).Stretched(Theme.Gap).As(out passOfferText),
                Ui.Text("pass.owned", Theme.ButtonText).Stretched(Theme.Gap).Inactive().As(out passBoughtText))
            .Named("Unlock").Sized(PosterPage.LineWidth, 132).As(out passOfferButton)
            .Calls<PassPopup>(it => it.OnShowPassOffer());
        var lines = Ui.Column(
            PassWidgets.Standing(measure, out levelText, out ProgressSlider, out progressText),
            PosterPage.Sentence($"{term}.about"),
            offer);

        var list = Ui.Image(Plates.Well(Theme.Radius)).Named("Lanes").Stretched(0, 0, 0, BarHeight + Theme.Gap);
        foreach (var (index, lane) in lanes.Index())
            list.Holding(PassWidgets.Lane(index, lanes.Length).Holding(
                PassWidgets.Band(lane).Stretched(Theme.Gap / 2),
                PassWidgets.Heading(lane).Across(Alignment.Top, HeadingHeight, -Theme.Gap / 2, Theme.Gap / 2)));
        list.Holding(Ui.Track(row, RowHeight, PassWidgets.RailShare / 2).As(out Track)
            .Stretched(0, 0, HeadingHeight + Theme.Gap / 2, Theme.Gap / 2));

        var rewards = Ui.Box().Holding(list, PassBottomBar.Build(type, BarHeight).Across(Alignment.Bottom, BarHeight));
        return Ui.Page(type, term, PosterPage.Build(colours, art, lines, rewards), this, Theme.Orange).Toned(colours);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Run(Unroll());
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
        var cell = Array.Find(row.Cells, one => one.State == PassElementState.Available) ?? row.Cells[0];
        Require<FocusScope>().First = cell.Claim.Button;
        Track.Reveal(FirstUnclaimedIndex);
    }

    protected List<T> Rows<T>() where T : PassElement => Track.Fill<T>(rowsMade);

    public abstract void RefreshPass();
    public abstract void OnShowPassOffer();

    public override void CloseButton_OnClick()
    {
        ServiceLocator.GetManager<IslandPassManager>().UpdateReceivedRewardCount();
        HideWithClick();
    }

    protected void ShowOwnership(bool ownsAll)
    {
        passBoughtText.Active = ownsAll;
        passOfferText.Active = passOfferButton.Interactable = !ownsAll;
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
        AutoModeCollectRewardPopup.Give(Prizes.Of(reward.Type, reward.Amount), $"{pass}Progress");
        RefreshPass();
    }
}
