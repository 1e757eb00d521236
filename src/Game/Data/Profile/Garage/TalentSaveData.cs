namespace Game;

/// <summary>How far one talent was raised; 0 is never.</summary>
public sealed class TalentSaveData
{
    public TalentType Type;
    public int Level;
}
