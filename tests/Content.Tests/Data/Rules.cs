using System.Runtime.CompilerServices;

namespace Content.Tests;

/// <summary>The rules of one area. They note every breach instead of stopping at the first.</summary>
public abstract class Rules
{
    public List<string> Breaches { get; } = [];

    protected Place<T> Table<T>(string address) where T : class => new(Assets.Load<T>(address), $"Data/{address}.json", "", Breaches);

    protected static bool Rises<T>(IEnumerable<T> values) where T : IComparable<T> =>
        values.Zip(values.Skip(1)).All(pair => pair.First.CompareTo(pair.Second) < 0);

    protected static bool Unique<T>(IEnumerable<T> values) => values.CountBy(value => (value, 0)).All(group => group.Value == 1);

    /// <summary>Each of the wanted ones exactly once, in any order.</summary>
    protected static bool Exactly<T>(IEnumerable<T> values, params IEnumerable<T> wanted) => values.Order().SequenceEqual(wanted.Order());
}

/// <summary>A value and where it is written. The way to it and what is expected of it are quoted from the rule's own code.</summary>
public sealed record Place<T>(T Value, string File, string Path, List<string> Breaches)
{
    public Place<TField> At<TField>(Func<T, TField> field, [CallerArgumentExpression(nameof(field))] string code = "") =>
        new(field(Value), File, Path + Members(code), Breaches);

    /// <summary>The rows of a list or the entries of a dictionary.</summary>
    public Place<TRow>[] Each<TRow>(Func<T, IEnumerable<TRow>> rows, [CallerArgumentExpression(nameof(rows))] string code = "") =>
        [.. rows(Value).Select((row, i) => new Place<TRow>(row, File, $"{Path}{Members(code)}[{i}]", Breaches))];

    public Place<T> Must(Func<T, bool> hold, [CallerArgumentExpression(nameof(hold))] string code = "")
    {
        if (!hold(Value)) Breaches.Add($"{File}, {(Path is "" ? "top" : Path.TrimStart('.'))}: expected {Body(code)}");
        return this;
    }

    static string Body(string lambda) => lambda.Split("=>", 2)[^1].Trim();

    static string Members(string lambda) => Body(lambda) is var body && body.IndexOf('.') is >= 0 and var dot ? body[dot..] : "";
}

public static class Places
{
    public static Place<TRow>[] Each<T, TRow>(
        this Place<T>[] places, Func<T, IEnumerable<TRow>> rows, [CallerArgumentExpression(nameof(rows))] string code = "") =>
        [.. places.SelectMany(place => place.Each(rows, code))];

    public static Place<T>[] Must<T>(
        this Place<T>[] places, Func<T, bool> hold, [CallerArgumentExpression(nameof(hold))] string code = "") =>
        Array.ConvertAll(places, place => place.Must(hold, code));
}
