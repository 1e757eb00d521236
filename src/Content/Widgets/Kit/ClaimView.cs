using Game;

namespace Content;

public enum ClaimState { Locked, Ready, Taken }

/// <summary>A prize that is still locked, ready to be taken, or taken. Its button can be pressed only while it is ready.</summary>
public sealed class ClaimView : Component
{
    public PrizeTile Tile = null!;
    public Button Button = null!;
    public SceneObject LockedMark = null!, ReadyMark = null!, TakenMark = null!;
    public AssetRef<AudioClip> TakeSound;

    public ClaimState State { get; private set; }

    public static ClaimState StateOf(bool isReached, bool isTaken) =>
        isTaken ? ClaimState.Taken : isReached ? ClaimState.Ready : ClaimState.Locked;

    public void Show(Prize? prize, ClaimState state)
    {
        if (prize is null || prize != Tile.Prize) Tile.Show(prize);
        State = state;
        LockedMark.Active = state == ClaimState.Locked;
        ReadyMark.Active = Button.Interactable = Button.Gives = state == ClaimState.Ready;
        TakenMark.Active = state == ClaimState.Taken;
    }

    /// <summary>Turns to taken with a burst and a sound. Giving the prize is the caller's business.</summary>
    public void ShowTaking()
    {
        Show(Tile.Prize, ClaimState.Taken);
        Audio.Play(TakeSound);
        PrizeFlight.Play(Tile.Prize, this);
    }
}
