using Newtonsoft.Json.Linq;

namespace Engine;

/// <summary>
/// Marks a list whose records say, in authored data, only what differs from the one before: <c>{}</c> repeats it. Where the items of a list
/// within them have a "kind", each changes the one of its kind; any other list is written whole.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class StepwiseAttribute : Attribute
{
    /// <summary>Writes into each record what it leaves out.</summary>
    internal static void Complete(JToken records)
    {
        foreach (var (before, record) in records.Zip(records.Skip(1))) Complete(record, before);
    }

    static void Complete(JToken token, JToken before)
    {
        // What another kind said means nothing to this one.
        if (KindOf(token) is { } kind && kind != KindOf(before)) return;

        if (token is JObject record && before is JObject old)
        {
            foreach (var entry in old.Properties())
            {
                if (record.TryGetValue(entry.Name, out var value)) Complete(value, entry.Value);
                else record.Add(entry.DeepClone());
            }
        }
        else if (token is JArray list && before is JArray all && list.Any(item => KindOf(item) is not null))
        {
            var changes = list.ToList();
            foreach (var (i, item) in all.Index())
            {
                if (changes.Find(change => KindOf(change) == KindOf(item)) is { } change && changes.Remove(change)) Complete(change, item);
                else list.Insert(i, item.DeepClone());
            }
        }
    }

    static string? KindOf(JToken token) =>
        token is JObject record && record[ConfigReader.Kind] is JValue { Value: string kind } ? kind : null;
}
