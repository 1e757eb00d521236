using System.Collections;

namespace Game;

/// <summary>What the island and the escort pass share: a track of rows that opens on the first with something left, and an offer.</summary>
public abstract class PassPopup : GUIPopup
{
    /// <summary>A whole pass at once would hold up the opening.</summary>
    const int RowsAFrame = 5;

    public RewardTrack Track = null!;
    public SceneObject PassBoughtText = null!, PassOfferText = null!;
    public Button PassOfferButton = null!;
    public Label LevelText = null!, ProgressText = null!;
    public Slider ProgressSlider = null!;

    int rowsMade;

    /// <summary>Reached or not; -1 when all that the player can have is taken.</summary>
    protected abstract int FirstUnclaimedIndex { get; }

    protected abstract int RowCount { get; }

    public abstract void RefreshPass();
    public abstract void OnShowPassOffer();

    public override void CloseButton_OnClick()
    {
        ServiceLocator.GetManager<IslandPassManager>().UpdateReceivedRewardCount();
        HideWithClick();
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Run(Unroll());
    }

    protected List<T> Rows<T>() where T : PassElement => Track.Fill<T>(rowsMade);

    protected void ShowOwnership(bool ownsAll)
    {
        PassBoughtText.Active = ownsAll;
        PassOfferText.Active = PassOfferButton.Interactable = !ownsAll;
    }

    protected void ShowStanding(int level, int done, int needed)
    {
        LevelText.Text = $"{level}";
        ProgressSlider.Value = needed > 0 ? (float)done / needed : 1;
        ProgressText.Text = needed > 0 ? $"{done}/{needed}" : Texts.Translate("pass.complete");
    }

    /// <param name="pass">Its name for the analytics and the log.</param>
    protected void GiveReward(PassReward reward, string pass)
    {
        ShownGrant.Give(reward.Type, reward.Amount, $"{pass}Progress");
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
        var cell = Array.Find(row.Cells, one => one.State == PassElementState.Available) ?? row.Cells[0];
        Require<FocusScope>().First = cell.Claim.Button;
        Track.Reveal(FirstUnclaimedIndex);
    }
}
