namespace Screens;

/// <summary>One level of a pass, with a cell for each track. It grants nothing: it tells its popup what was pressed.</summary>
public abstract class PassElement : Component
{
    const float CellSize = 196;

    /// <summary>By track, the free one first.</summary>
    internal PassCell[] Cells = [];

    Label levelText = null!;

    /// <summary>Lights the number of a level that is reached.</summary>
    SceneObject reachedMark = null!;

    /// <param name="claims">What a press on each track's cell does.</param>
    private protected static SceneObject Row<T>(T level, PassLane[] lanes, params Action<T>[] claims) where T : PassElement
    {
        var row = Ui.Box("Row").Holding(
            PassWidgets.Strip(0, PassWidgets.RailShare).Holding(PassWidgets.LevelBadge(out level.levelText, out level.reachedMark)));
        level.Cells = new PassCell[lanes.Length];
        foreach (var (index, lane) in lanes.Index())
            row.Holding(PassWidgets.Lane(index, lanes.Length)
                .Holding(PassCell.Build(lane, CellSize).As(out level.Cells[index]).Calls(claims[index])));
        return row.With(level);
    }

    protected void ShowLevel(int level, bool isReached) => (levelText.Text, reachedMark.Active) = ($"{level}", isReached);

    protected void Press<TPopup>(int track, Action<TPopup> claim) where TPopup : PassPopup
    {
        if (InParents<TPopup>() is not { IsHidden: false } popup) return;
        if (Cells[track].State == PassElementState.PayWalled) popup.OnShowPassOffer();
        if (Cells[track].State != PassElementState.Available) return;
        popup.Pressed = Cells[track].Claim;
        claim(popup);
        Audio.Play(Cells[track].Claim.TakeSound);
    }
}
