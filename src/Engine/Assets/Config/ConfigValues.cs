/*
 * Decides how a type that is written as a single value, or as a short list, is read from a JSON
 * token. FormOf looks the type up in a table and, for one not yet there, lets FamilyForm build an
 * entry for enumerations, vectors and asset references. Each form pairs a reader with the words
 * that describe what it expects. A reader gives null for a token that does not fit, and
 * ConfigReader turns that null into an error with those words.
 */
using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Engine;

/// <summary>How single values are written in authored data.</summary>
static class ConfigValues
{
    /// <summary>
    /// The position of a letter is the number of its axis.
    /// </summary>
    const string AxisNames = "xyzw";

    static readonly CultureInfo invariant = CultureInfo.InvariantCulture;

    /// <summary>
    /// FormOf adds to this table as types are met. A null entry records that a type has no form, so
    /// that it is worked out only once.
    /// </summary>
    static readonly Dictionary<Type, Form?> forms = new()
    {
        [typeof(string)] = new("a text", Text),
        [typeof(bool)] = new("true or false", token => (token as JValue)?.Value as bool?),
        [typeof(byte)] = WholeForm<byte>(),
        [typeof(short)] = WholeForm<short>(),
        [typeof(int)] = WholeForm<int>(),
        [typeof(uint)] = WholeForm<uint>(),
        [typeof(long)] = WholeForm<long>(),
        [typeof(ulong)] = WholeForm<ulong>(),
        [typeof(float)] = new("a number", token => Number<float>(token)),
        [typeof(double)] = new("a number", token => Number<double>(token)),
        [typeof(decimal)] = new("a number", token => Number<decimal>(token)),
        [typeof(Colour)] = new("a colour \"#RRGGBB\" or \"#RRGGBBAA\"", token => ReadColour(token)),
        [typeof(LayerSet)] = new("a list of layers, by name or from 0 to 31, or their bits as one number", token => ReadLayers(token)),
        [typeof(TimeSpan)] = new("a time span \"[d.]hh:mm:ss\"", token => ReadTimeSpan(token)),
        [typeof(DateTime)] = new("a date such as \"2026-03-04T11:00:00Z\"", token => ReadDate(token)),
        [typeof(Curve)] = new("a list of [time, value] by rising time, joined by straight lines", ReadCurve, OrRecord: true),
        [typeof(Gradient)] = new("a list of colours at equal distances", ReadGradient, OrRecord: true),
    };

    /// <param name="Read">Gives null for a token that does not fit.</param>
    /// <param name="OrRecord">It is only the short form; an object is read field by field.</param>
    public sealed record Form(string Expected, Func<JToken, object?> Read, bool OrRecord = false);

    /// <summary>None for records and collections.</summary>
    public static Form? FormOf(Type type) => forms.TryGetValue(type, out var form) ? form : forms[type] = FamilyForm(type);

    static Form? FamilyForm(Type type)
    {
        if (type.IsEnum) return new($"a {type.Name} ({string.Join(", ", Enum.GetNames(type))})", token => ReadEnum(token, type));
        if (VectorConverter.AxesOf(type) is > 0 and int axes)
            return new($"the numbers {string.Join<char>(", ", AxisNames[..axes])}", token => ReadVector(token, type, axes));
        // The address is only stored, not looked up, so a wrong one does not show until the asset
        // is loaded.
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(AssetRef<>))
            return new("an address", token => Text(token) is { } address ? Activator.CreateInstance(type, address) : null);
        return null;
    }

    /// <summary>
    /// Only a JSON string counts: the number 5 is not taken as "5". Dates arrive as strings too,
    /// because ConfigJson turns off the parser's own reading of them.
    /// </summary>
    static string? Text(JToken token) => (token as JValue)?.Value as string;

    /// <summary>
    /// The range in the message is the one that parsing enforces: for a byte, 300, -1 and 1.5 are
    /// refused, while 3.0 is taken as 3.
    /// </summary>
    static Form WholeForm<T>() where T : struct, INumber<T>, IMinMaxValue<T> =>
        new($"a whole number from {T.MinValue} to {T.MaxValue}", token => Number<T>(token));

    // By way of the digits, so that a fraction or an overflow fails instead of being cut to fit.
    static T? Number<T>(JToken token) where T : struct, INumber<T> =>
        token is JValue { Type: JTokenType.Integer or JTokenType.Float } value
        && T.TryParse(value.ToString(invariant), NumberStyles.Float, invariant, out var number) && T.IsFinite(number)
            ? number
            : null;

    static object? ReadEnum(JToken token, Type type)
    {
        // A member can be given by name or by number, and both are parsed as text.
        string? name = Text(token) ?? Number<long>(token)?.ToString(invariant);
        if (name is null || !MemberNames.TryParse(type, name, out object? value)) return null;
        // Parsing takes any number, and any list of names, for any enumeration.
        bool isOneMember = Enum.IsDefined(type, value) && !name.Contains(',');
        // With A = 1, B = 2 and C = 3, "A, B" parses to the defined value 3, so only the comma
        // shows that it is a list. Flags may combine freely and skip both checks.
        return isOneMember || type.IsDefined(typeof(FlagsAttribute), inherit: false) ? value : null;
    }

    static Colour? ReadColour(JToken token) => Colour.Parse(Text(token));

    static Gradient? ReadGradient(JToken token) => ListOf(token, ReadColour) is { } colours ? Gradient.Of(colours) : null;

    /// <summary>
    /// Equal times are allowed, so [[0, 0], [1, 2], [1, 5]] fits, but a time that goes back makes
    /// the whole list unfit. Each point may also be written as an object with x and y.
    /// </summary>
    static Curve? ReadCurve(JToken token) =>
        ListOf(token, point => ReadVector(point, typeof(Vector2), axes: 2) as Vector2?) is { } points
        && points.Zip(points.Skip(1)).All(pair => pair.First.X <= pair.Second.X)
            ? Curve.Linear([.. points.Select(point => (point.X, point.Y))])
            : null;

    /// <summary>
    /// OfType drops the items that could not be read, so a shorter result betrays them: three items
    /// with one misfit leave two, and the list is refused. An empty list fits.
    /// </summary>
    static T[]? ListOf<T>(JToken token, Func<JToken, T?> read) where T : struct =>
        token is JArray list && list.Select(read).OfType<T>().ToArray() is var items && items.Length == list.Count ? items : null;

    static LayerSet? ReadLayers(JToken token)
    {
        // A bare number is a set of bits, while a number inside a list is the index of one layer:
        // 3 and [3] differ.
        if (token is not JArray) return Number<int>(token) is { } bits ? new LayerSet(bits) : null;
        return ListOf(token, ReadLayer) is { } layers ? LayerSet.Of(layers) : null;
    }

    static int? ReadLayer(JToken token)
    {
        // Names are looked up in the layers known at the time of reading, whereas a number is
        // checked only against the range.
        if (Text(token) is { } name) return Physics.Layers.Find(name);
        return Number<int>(token) is >= 0 and < LayerTable.Count and var layer ? layer : null;
    }

    // Two colons, because the library would take "90" for ninety days.
    static TimeSpan? ReadTimeSpan(JToken token) =>
        Text(token) is { } text && text.AsSpan().Count(':') == 2 && TimeSpan.TryParseExact(text, "c", invariant, out var span)
            ? span
            : null;

    /// <summary>
    /// RoundtripKind keeps a time that ends in Z as UTC instead of converting it to local time.
    /// </summary>
    static DateTime? ReadDate(JToken token) =>
        DateTime.TryParse(Text(token), invariant, DateTimeStyles.RoundtripKind, out var date) ? date : null;

    /// <summary>As a list of all its numbers, or as an object of some.</summary>
    static object? ReadVector(JToken token, Type type, int axes)
    {
        // A list must have exactly one number for each axis, its position being the axis. In an
        // object, a name that is not a single known letter becomes axis -1 and is refused below.
        var parts = token switch
        {
            JArray list when list.Count == axes => list.Index(),
            JObject named => named.Properties().Select(p => (p.Name is [var letter] ? AxisNames.IndexOf(letter) : -1, p.Value)),
            _ => null,
        };
        if (parts is null) return null;

        // Four numbers are room enough for every vector type here. Axes that an object leaves out
        // stay zero: {"y": 2} with three axes gives 0, 2, 0.
        var numbers = Vector4.Zero;
        foreach (var (axis, part) in parts)
        {
            // The upper bound catches letters that the type lacks, such as z, which is axis 2, for
            // a type with two axes.
            if (axis < 0 || axis >= axes || Number<float>(part) is not { } number) return null;
            numbers[axis] = number;
        }
        return VectorConverter.Of(type, numbers);
    }
}
