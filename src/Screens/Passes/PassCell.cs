namespace Screens;

public enum PassElementState { Locked = 0, PayWalled = 1, Available = 2, Collected = 3 }

/// <summary>One reward of a pass. It takes a press in every state, so that the keys can walk along the whole pass.</summary>
public sealed class PassCell : Component
{
    public ClaimView Claim = null!;

    /// <summary>Over a reward that is not reached, and behind one that only waits for its track.</summary>
    public SceneObject Shade = null!, Glow = null!;

    public PassElementState State { get; private set; }

    public static PassElementState StateOf(bool isCollected, bool isReached, bool isOwned = true) =>
        isCollected ? PassElementState.Collected
        : !isReached ? PassElementState.Locked
        : isOwned ? PassElementState.Available : PassElementState.PayWalled;

    /// <param name="picturedCount">Chooses among the heaps of coins and gems.</param>
    public void Show(PassReward reward, int picturedCount, PassElementState state)
    {
        State = state;
        Claim.Show(Prizes.Of(reward.Type, picturedCount),
            ClaimView.StateOf(state == PassElementState.Available, state == PassElementState.Collected));
        Claim.Tile.Amount.SetConvertedValue(reward.Amount, CountConverter.XPrefix);
        Claim.Button.Interactable = true;
        Shade.Active = state == PassElementState.Locked;
        Glow.Active = state == PassElementState.PayWalled;
    }
}
