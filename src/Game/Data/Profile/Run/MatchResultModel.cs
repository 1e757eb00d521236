namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The outcome of the latest battle, until the result screen has paid it.</summary>
public sealed class MatchResultModel : Model
{
    public ResultData? ResultData;
}
