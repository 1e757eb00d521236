using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Harness;

/// <summary>One way to make a value of a save file nonsense while the file stays valid JSON.</summary>
/// <param name="Spoil">The value that takes its place; none for a value of another sort.</param>
public sealed record Nonsense(string Name, Func<JToken, JToken?> Spoil)
{
    public static IReadOnlyList<Nonsense> Kinds { get; } =
    [
        Number("zero", 0), Number("negative", -1), Number("unknown number", 99), Number("huge", int.MaxValue),
        Number("least", int.MinValue), Number("vast", long.MaxValue),
        Text("null text", null), Text("empty text", ""), Text("unknown text", "nonsense"),
        Date("last date", "9999-12-31T23:59:59"), Date("first date", "0001-01-01T00:00:01"),
        new("longest span", value => IsText(value) && TimeSpan.TryParse($"{value}", out _) ? $"{TimeSpan.MaxValue}" : (JToken?)null),
        new("opposite", value => value.Type == JTokenType.Boolean ? !(bool)value : (JToken?)null),
        new("null record", value => value is JContainer ? JValue.CreateNull() : null),
        new("empty record", value => value is JObject ? new JObject() : null),
        new("empty list", value => value is JArray ? new JArray() : null),
        new("repeated list", value => value is JArray list ? new JArray(Enumerable.Repeat(list, 20).SelectMany(all => all)) : null),
    ];

    /// <summary>The place of every value that this can spoil, also within texts that hold JSON themselves.</summary>
    public List<string> PlacesIn(string json)
    {
        List<string> places = [];
        Rewrite(json, "", place =>
        {
            places.Add(place);
            return false;
        });
        return places;
    }

    /// <param name="place">None for all places at once.</param>
    public string Apply(string json, string? place) => Rewrite(json, "", candidate => place is null || candidate == place);

    public static JObject Parse(string json) =>
        JObject.Load(new JsonTextReader(new StringReader(json)) { DateParseHandling = DateParseHandling.None });

    string Rewrite(string json, string outerPlace, Func<string, bool> isChosen)
    {
        var root = Parse(json);
        foreach (var value in root.Descendants().Where(token => token is not JProperty).Reverse().ToList())
        {
            string place = outerPlace + value.Path;
            if (Spoil(value) is { } spoilt && isChosen(place)) value.Replace(spoilt);
            else if (IsText(value) && $"{value}".StartsWith('{')) value.Replace(Rewrite($"{value}", place + ">", isChosen));
        }
        return root.ToString(Formatting.None);
    }

    static bool IsText(JToken value) => value.Type == JTokenType.String;
    static bool IsDate(JToken value) => IsText(value) && $"{value}" is [_, _, _, _, '-', _, _, '-', _, _, 'T', ..];

    static Nonsense Number(string name, long number) =>
        new(name, value => value.Type is JTokenType.Integer or JTokenType.Float ? new JValue(number) : null);

    static Nonsense Text(string name, string? text) => new(name, value => IsText(value) && !IsDate(value) ? new JValue(text) : null);

    // The fraction and the zone stay as they are written.
    static Nonsense Date(string name, string date) => new(name, value => IsDate(value) ? new JValue(date + $"{value}"[date.Length..]) : null);
}
