namespace Game;

/// <summary>What covers the game during a rewarded advertisement.</summary>
public sealed class AdBreakView : Script
{
    public void Play(float seconds) { }

    public void Close() => Objects.Destroy(Object);
}
