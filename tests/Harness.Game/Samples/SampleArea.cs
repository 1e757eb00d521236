using Game;

namespace Harness;

/// <summary>The samples of one area of the game. Every subclass is found by itself.</summary>
public abstract class SampleArea
{
    public static IReadOnlyList<SampleArea> All { get; } =
    [
        .. typeof(SampleArea).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(SampleArea)))
            .Select(type => (SampleArea)Activator.CreateInstance(type)!).OrderBy(area => area.Name),
    ];

    public static IEnumerable<Sample> AllSamples => All.SelectMany(area => area.Samples);

    /// <summary>"Shop" for <c>ShopSamples</c>.</summary>
    public string Name => GetType().Name.Replace("Samples", "");

    public abstract Sample[] Samples { get; }

    /// <summary>The samples whose names begin so, and those of an area of exactly that name.</summary>
    public static List<Sample> Find(params string[] names) =>
    [
        .. from area in All
           from sample in area.Samples
           where names.Any(name => name == area.Name || sample.Name.StartsWith(name, StringComparison.Ordinal))
           select sample,
    ];

    /// <summary>What a tool is asked to show: <see cref="Find"/>, but all for no names, and none may be unknown.</summary>
    public static List<Sample> Named(IEnumerable<string> names) =>
        Find(names.Choose(AllSamples.Select(sample => sample.Name), isKnown: name => Find(name) is [_, ..]));

    protected static T Manager<T>() where T : Component => ServiceLocator.GetManager<T>();

    protected static T Controller<T>() where T : class => PlayerProfile.GetModelController<T>();
}
