using Corvalt;
using Harness;
using Sandbox;

// dotnet run --project tests/Sandbox -- samples [name or area]... [the game's options]
if (args is ["samples", .. var rest])
{
    string[] names = [.. rest.TakeWhile(word => !word.StartsWith('-'))];
    var samples = names is [] ? [.. SampleArea.AllSamples] : SampleArea.Find(names);
    using var console = new ConsoleLog();
    if (samples.Count > 0) SampleBrowser.Run(samples, CommandLine.Read(rest[names.Length..]), () => GameContent.Catalogue().WithShelf());
    else Log.Error($"Expected some of: {string.Join(", ", SampleArea.AllSamples.Select(sample => sample.Name))}.");
    return console.SawError ? 1 : 0;
}

// dotnet run --project tests/Sandbox -- levels [the game's options]
if (args is [LevelLoaderPage.Name, ..])
{
    using var console = new ConsoleLog();
    SampleBrowser.Run([LevelLoaderPage.Sample], CommandLine.Read(args[1..]), LevelLoaderPage.Catalogue);
    return console.SawError ? 1 : 0;
}

// dotnet run --project tests/Sandbox -- base [the game's options]
if (args is ["base", ..])
{
    using var console = new ConsoleLog();
    SampleBrowser.Run(SampleArea.Find("base")[..1], CommandLine.Read(args[1..]), () => GameContent.Catalogue().WithShelf());
    return console.SawError ? 1 : 0;
}

// dotnet run --project tests/Sandbox -- [page] [the game's options]
bool namesPage = args is [var first, ..] && !first.StartsWith('-');
List<Page> pages = [.. Pages.All, .. Pages.Enemies];
if ((namesPage ? pages.Find(page => page.Name == args[0]) : Pages.All[0]) is not { } chosen)
{
    Console.Error.WriteLine($"Page \"{args[0]}\": expected one of {string.Join(", ", pages.Select(page => page.Name))}.");
    return 2;
}

// A folder of its own, so that nothing tried here reaches the player's files.
string[] options = ["--data", Path.Combine(Path.GetTempPath(), "corvalt-sandbox"), .. args.Skip(namesPage ? 1 : 0)];
return Launcher.Run(options, Pages.Catalogue, chosen.Address);
