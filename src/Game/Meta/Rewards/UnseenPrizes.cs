using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Game;

/// <summary>
/// What the player was given while he wasn't looking, as when a week ended, until a page has shown it. The preferences keep it, since he
/// may close the game before.
/// </summary>
public static class UnseenPrizes
{
    /// <summary>The second stands in each record, beside the prize's own values.</summary>
    const string Key = "UnseenPrizes", Kind = "Kind";

    public static Signal Added { get; } = new();

    public static bool Any => CustomPlayerPrefs.HasKey(Key);

    static JArray Stored
    {
        get
        {
            try
            {
                return JArray.Parse(CustomPlayerPrefs.GetString(Key));
            }
            catch (JsonException)
            {
                return [];
            }
        }
    }

    /// <summary>Gives nothing: that has been done.</summary>
    public static void Add(IEnumerable<Prize?> given)
    {
        List<Prize> prizes = [.. Prizes.Merge(given)];
        if (prizes.Count == 0) return;
        CustomPlayerPrefs.SetString(Key, new JArray(Stored.Concat(prizes.Select(RecordOf))).ToString(Formatting.None));

        // A day or a week that ends outside a battle counts as a return.
        if (ServiceLocator.TryGetManager(out ApplicationStateManager? session)) session.NoteReturn();
        Added.Raise();
    }

    /// <summary>For whoever shows them: they count as seen from now on.</summary>
    public static List<Prize> Take()
    {
        List<Prize> prizes = [.. Prizes.Merge(Stored.Select(Read))];
        CustomPlayerPrefs.DeleteKey(Key);
        return prizes;
    }

    static JObject RecordOf(Prize prize)
    {
        // That is how it was given.
        if (prize is Prize.Chests chests) prize = new Prize.Keys(chests.Chest, chests.Amount);
        return new(JObject.FromObject(prize)) { [Kind] = prize.GetType().Name };
    }

    /// <summary>None for a damaged record.</summary>
    static Prize? Read(JToken record)
    {
        try
        {
            // Older versions kept records of the patrol.
            return record[Kind] is not { } kind ? Prizes.Of(record.ToObject<AutoModeRewardData>()!)
                : typeof(Prize).GetNestedType($"{kind}") is { } type ? (Prize?)record.ToObject(type)
                : null;
        }
        catch (Exception error) when (error is JsonException or ArgumentException or InvalidOperationException)
        {
            return null;
        }
    }
}
