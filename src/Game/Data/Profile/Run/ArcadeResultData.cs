namespace Game;

/// <summary>What a battle on a timeline tells the result screen, as <see cref="CompactJson"/> in <see cref="ResultData.Data"/>.</summary>
public sealed class ArcadeResultData
{
    public float SpentTime;
    public int DefeatedBossCount;
    public int WaveCompleted;
}
