using System.Collections.Concurrent;
using System.Reflection;

namespace Content.Tests;

/// <summary>
/// Holds everything authored to its rules. To add some, write a class in this folder that derives from <see cref="Rules"/>:
/// each of its public methods is a rule, named by what it demands.
/// </summary>
public class DataTests() : EngineTest(GameContent.Catalogue())
{
    const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    static readonly Dictionary<string, MethodInfo> rules = typeof(Rules).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Rules)))
        .SelectMany(type => type.GetMethods(Own))
        .ToDictionary(rule => rule.Name);

    static readonly ConcurrentDictionary<string, string> unreadable = [];

    public static TheoryData<string> RuleNames => [.. rules.Keys.Order()];

    [Theory]
    [MemberData(nameof(RuleNames))]
    public void The_authored_data_keeps(string rule)
    {
        var checker = (Rules)Activator.CreateInstance(rules[rule].DeclaringType!)!;
        try
        {
            rules[rule].Invoke(checker, BindingFlags.DoNotWrapExceptions, binder: null, parameters: null, culture: null);
        }
        catch (ContentException error)
        {
            // One wrong word keeps many rules from reading their tables: only the first of them tells it.
            string first = unreadable.GetOrAdd(error.Message, rule);
            Assert.SkipWhen(first != rule, $"Not checked: \"{first}\" tells why.");
            Assert.Fail(error.Message);
        }

        Assert.True(checker.Breaches.Count == 0, string.Join('\n', checker.Breaches));
    }
}
