using Newtonsoft.Json;

namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The running round of the lottery.</summary>
public sealed class LotteryModel : Model
{
    public const int SlotCount = 10;

    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public List<bool> ReceivedSlots = [.. new bool[SlotCount]];

    /// <summary>The draws made in this round, which set the price of the next.</summary>
    public int CurrentDraw;

    public DateTime LastResetDate;
}
