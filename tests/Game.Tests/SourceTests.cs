using System.Text.RegularExpressions;

namespace Game.Tests;

/// <summary>What the compiler cannot hold: who may show, take and give, and how a file reads.</summary>
public class SourceTests
{
    /// <summary>A method of a type that stands in no other, with its access unless it is private.</summary>
    const string Method =
        @"^    (?! |new |.*\b(?:class|record|struct|delegate)\b)(?<access>public|(?:private )?protected|internal)?"
        + @"[\w<>?\[\],.() ]* (?<name>\w+)(?:<[\w, ]+>)?\(";

    /// <summary>A comment right behind a member, or a member right behind one that has a comment.</summary>
    const string Crowded = @"^(?! *//).*[;}]\n(?<name>    ///.*)|^    ///.*\n(?:    \[.*\n)*    [^\s/].*[;}]\n(?<name>    [^\s}].*)";

    /// <summary>The same as in .editorconfig, which no compiler heeds.</summary>
    const int LongestLine = 140;

    static readonly string Root = FindRoot();
    static readonly List<Source> Sources = ReadSources();

    static IEnumerable<string> Files => Directory.EnumerateFiles(Root, "*.cs", SearchOption.AllDirectories);

    [Theory]
    [InlineData(@"\.Show(RewardedAd|AdWithFallback|InterstitialWithFallback|InterstitialAdWithoutConditions)\(", "AdErrand")]
    [InlineData(@"\.Spend(Coins|Gems|Energy)\(", "Till")]
    [InlineData(@"\.Add((Coins|Gems)WithAnalyticsAccrualEvent|Trophies|ItemTo)\(|ChestKeys\.Add\(", "Prizes")]
    [InlineData(@"Clock\.Machine", "NotificationPlanner")]
    public void Only_one_door_leads_there(string call, string door) =>
        Assert.Equal([door], Sources.Where(source => Regex.IsMatch(source.Code, call)).Select(source => source.Name));

    /// <summary>What is paid, given or claimed is saved by the rule that does so; a screen has nothing to ask for.</summary>
    [Fact]
    public void Only_who_takes_gives_or_ends_something_asks_for_a_save() => Assert.Equal(
        [
            "CardsChoiceController", "CardsChoiceController.Rerolls", "EquipmentManager.Workshop", "EscortAttempts", "FallenRecorder",
            "LevelSaver", "MadnessController", "MissionManager", "PlayerProfile", "PlayerProfile.Saving", "Prizes", "ResultSaver", "TalentsManager", "TalentsModelController", "Till",
            "Till.Store", "TrophyManager", "TutorialManager",
        ],
        Sources.Where(source => source.Code.Contains("SaveSoon")).Select(source => source.Name).Order(StringComparer.Ordinal));

    /// <summary>Whoever stands above the rooms that start the game asks the owner of its rules, and no screen asks the profile.</summary>
    [Fact]
    public void Each_part_of_the_profile_is_handed_out_by_one_owner()
    {
        var asked = (
            from source in Sources
            where source.Room is not ("Data" or "App")
            from part in Names(source.Code, @"GetModelController<(?<name>\w+)>")
            select (Part: part, source.Name, source.Room)).ToList();

        Assert.DoesNotContain(asked, ask => ask.Room == "Screens");
        Assert.All(asked.GroupBy(ask => ask.Part), owners => Assert.Single(owners));
    }

    /// <summary>Whether anybody hears a signal is for ReachTests to see.</summary>
    [Fact]
    public void Whoever_tells_others_does_so_by_a_signal() => Assert.Empty(
        from source in Sources
        where Regex.IsMatch(source.Code, @"^ +(?:\w+ )*event \w", RegexOptions.Multiline)
        select source.Name);

    /// <summary>One without a line in its area's list would only show an error to whoever opens it.</summary>
    [Fact]
    public void Every_popup_that_the_game_names_is_built() => Assert.Empty(
        from source in Sources
        from name in Names(source.Code, @"\bPopupType\.(?<name>\w+)")
        let type = Enum.Parse<PopupType>(name)
        where type != PopupType.None && !GamePopups.Container.Popups.ContainsKey(type)
        select $"{source.Name} names {name}");

    /// <summary>So whoever looks for a popup by its type finds its file.</summary>
    [Fact]
    public void A_popup_that_is_shown_by_a_class_of_another_name_says_so() => Assert.Equal(
        from source in Sources
        from shown in Regex.Matches(source.Code, @"\[PopupType\.(\w+)\] = (?!\1\.)(\w+)\.")
        orderby shown.Groups[1].Value
        select $"{shown.Groups[1]}: {shown.Groups[2]}",
        from said in Regex.Matches(Sources.Single(source => source.Name == nameof(PopupType)).Text, @"(\w+) = \d+, // (\w+)")
        orderby said.Groups[1].Value
        select $"{said.Groups[1]}: {said.Groups[2]}");

    [Fact]
    public void What_others_may_call_stands_before_what_only_the_type_itself_calls() => Assert.Empty(
        from source in Sources
        from type in Regex.Split(source.Code, "^}", RegexOptions.Multiline)
        where !type.Contains("interface ")
        from method in Regex.Matches(type, Method, RegexOptions.Multiline)
            .SkipWhile(method => method.Groups["access"].Success).Where(method => method.Groups["access"].Success)
        select $"{source.Name}.{method.Groups["name"]}");

    /// <summary>So whoever has read one file can read the next. What is public is named after its type, as in "LandsManager.Model".</summary>
    [Fact]
    public void Each_owner_of_rules_has_one_private_name_everywhere_and_no_two_share_one()
    {
        var names = Sources
            .SelectMany(source => Regex.Matches(
                source.Code, @"(?<!public )static (?<owner>\w+(?:Manager|Controller))\?? (?<name>\w+) =>"))
            .Select(match => (Owner: match.Groups["owner"].Value, Name: match.Groups["name"].Value)).Distinct().ToList();
        Assert.All(names.GroupBy(known => known.Owner), owner => Assert.Single(owner));
        Assert.All(names.GroupBy(known => known.Name), name => Assert.Single(name));
    }

    [Fact]
    public void Lines_fit_into_a_window() => Assert.Empty(
        from file in Files
        from line in File.ReadLines(file)
        where line.Length > LongestLine
        select $"{Path.GetRelativePath(Root, file)}: {line.Trim()}");

    [Fact]
    public void A_member_with_a_comment_stands_by_itself() => Assert.Empty(
        from file in Files
        from line in Names(File.ReadAllText(file), Crowded)
        select $"{Path.GetRelativePath(Root, file)}: {line.Trim()}");

    static IEnumerable<string> Names(string code, string pattern) =>
        Regex.Matches(code, pattern, RegexOptions.Multiline).Select(match => match.Groups["name"].Value).Distinct();

    static string FindRoot()
    {
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(root.FullName, "Corvalt.slnx")))
            root = root.Parent ?? throw new DirectoryNotFoundException("Expected the tests to be built inside the repository.");
        return Path.Combine(root.FullName, "src");
    }

    static List<Source> ReadSources() =>
    [
        .. from folder in Directory.GetDirectories(Path.Combine(Root, "Game")).Append(Path.Combine(Root, "Screens"))
           from file in Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories)
           let text = File.ReadAllText(file)
           let withoutCommentsAndTexts = Regex.Replace(text, @"//.*|""(?:[^""\\\n]|\\.)*""", "")
           select new Source(Path.GetFileNameWithoutExtension(file), Path.GetFileName(folder), text, withoutCommentsAndTexts),
    ];

    sealed record Source(string Name, string Room, string Text, string Code);
}
