namespace Screens;

public enum PassElementState { Locked = 0, PayWalled = 1, Available = 2, Collected = 3 }

/// <summary>One reward of a pass. It takes a press in every state, so that the keys can walk along all that is still to come.</summary>
public sealed class PassCell : Component
{
    internal ClaimView Claim = null!;

    /// <summary>Over a reward that is not reached, and behind one that only waits for its track.</summary>
    SceneObject shade = null!, glow = null!;

    public PassElementState State { get; private set; }

    internal static SceneObject Build(PassLane lane, float size)
    {
        var cell = new PassCell
        {
            shade = Ui.Image(Plates.Rounded(Theme.SmallRadius)).Named("Shade").Tinted(Theme.Ink.WithAlpha(0.42f)).Stretched(),
            // A white one would be taken for the ring of the focus.
            glow = Ui.Image(Plates.Outline(Theme.SmallRadius + Theme.Border)).Named("Glow").Tinted(lane.Swatch.Bottom)
                .Stretched(-Theme.Border).Inactive(),
        };
        var claim = Ui.Claim(size, lane.Swatch).Named(lane.Term).As(out cell.Claim);
        cell.Claim.Tile.Object.Holding(cell.shade, cell.glow);
        return claim.With(cell);
    }

    public static PassElementState StateOf(bool isCollected, bool isReached, bool isOwned = true) =>
        isCollected ? PassElementState.Collected
        : !isReached ? PassElementState.Locked
        : isOwned ? PassElementState.Available : PassElementState.PayWalled;

    /// <param name="pictured">Its amount chooses among the heaps of coins and gems.</param>
    /// <param name="amount">What is written on it.</param>
    public void Show(Prize? pictured, int amount, PassElementState state)
    {
        State = state;
        Claim.Show(pictured, ClaimView.StateOf(state == PassElementState.Available, state == PassElementState.Collected));
        Claim.Tile.Amount.SetConvertedValue(amount, CountConverter.XPrefix);
        Claim.Button.Interactable = true;
        Claim.Button.Focusable = state != PassElementState.Collected;
        shade.Active = state == PassElementState.Locked;
        glow.Active = state == PassElementState.PayWalled;
    }
}
