using Corvalt;
using Harness;
using Sandbox;

// dotnet run --project tests/Sandbox -- [what to open]... [the game's options]
string[] words = [.. args.TakeWhile(word => !word.StartsWith('-'))], options = args[words.Length..];

return Tool.Run("The sandbox", args, () => words switch
{
    ["samples", .. var names] => Browse(SampleArea.Named(names), WithShelf),
    [LevelLoaderPage.Name] => Browse([LevelLoaderPage.Sample], LevelLoaderPage.Catalogue),
    ["base"] => Browse(SampleArea.Find("base")[..1], WithShelf),
    _ => Open(words.Choose(Pages.All.Concat(Pages.Enemies).Select(page => page.Name), [Pages.All[0].Name])[0]),
});

// A folder of its own, so that nothing tried here reaches the player's files.
int Open(string page) => Launcher.Run(
    ["--data", Path.Combine(Path.GetTempPath(), "corvalt-sandbox"), .. options], Pages.Catalogue, $"sandbox/{page}");

int Browse(List<Sample> samples, Func<Catalogue> catalogue)
{
    using var console = new ConsoleLog();
    try
    {
        SampleBrowser.Run(samples, CommandLine.Read(options), catalogue);
    }
    catch (HostException error)
    {
        Log.Error(error.Message);
    }
    return console.SawError ? 1 : 0;
}

static Catalogue WithShelf() => GameContent.Catalogue().WithShelf();
