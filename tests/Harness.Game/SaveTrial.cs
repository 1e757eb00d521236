using Game;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Harness;

/// <summary>The text of each file of a data folder, by its path within it.</summary>
public sealed class SavedFiles : Dictionary<string, string>
{
    /// <summary>The models as an earlier version wrote them.</summary>
    public static SavedFiles Golden()
    {
        SavedFiles files = [];
        foreach (string path in Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Data", "Profile", "Golden")))
            files[$"Models/ZElvoGames.PlayerProfile.Models.{Path.GetFileNameWithoutExtension(path)}"] = File.ReadAllText(path);
        return files;
    }

    /// <summary>All that is there now, as a kill would leave it.</summary>
    public static SavedFiles In(string dataFolder)
    {
        SavedFiles files = [];
        foreach (string path in Directory.GetFiles(dataFolder, "*", SearchOption.AllDirectories))
            files[Path.GetRelativePath(dataFolder, path).Replace('\\', '/')] = File.ReadAllText(path);
        return files;
    }

    public void WriteTo(string dataFolder)
    {
        foreach (var (path, text) in this)
        {
            string file = Path.Combine(dataFolder, path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, text);
        }
    }
}

/// <summary>Starts the whole game on given files and plays as far as a new fight. It names no model, so it takes in all there are.</summary>
public sealed class SaveTrial() : GameTest(start: false)
{
    const float LongFrame = 0.1f;
    const string BattleButton = "Play";
    const int MostEscapes = 20;

    /// <summary>A new player who quit in the middle of the first battle.</summary>
    public static SavedFiles Newcomer()
    {
        using var game = new SaveTrial();
        StartGame();
        Manager<SevenDaysManager>().SetSevenDaysModeActive(true);
        EnterBattle(BattleTest.FirstLand);
        BattleTest.Robot.Health!.Immune = true;
        new Pilot(game.Hands).PlayUntil(() => BattleTest.Robot.Require<CharacterCardsContainer>().GetAbilitiesSaveData().Count > 0
            && BattleTest.Spawns.HasEnemies && Clock.Scale > 0);
        return game.QuitAndCollect();
    }

    /// <summary>A player in whose files every list has entries: the golden ones, with today's missions and tasks.</summary>
    public static SavedFiles Veteran()
    {
        using var game = new SaveTrial();
        var golden = SavedFiles.Golden();
        game.StartOn(golden);

        // Some preferences are first written when their popup is seen.
        game.LookBehindEveryButton();

        var played = game.QuitAndCollect();
        foreach (var (path, json) in golden) played[path] = Refilled(played[path], Nonsense.Parse(json));
        return played;
    }

    /// <summary>What went wrong with these files, or none.</summary>
    public static string? FaultWith(SavedFiles files, string? onlyLoss = null, bool opensPopups = false)
    {
        try
        {
            using var game = new SaveTrial();
            game.StartOn(files);
            game.PlayToNewFight(opensPopups);
            if (onlyLoss is not null) game.ExpectNothingSetAsideBut(onlyLoss);
            return null;
        }
        catch (Exception error)
        {
            return error.Message;
        }
    }

    /// <summary>Puts back what the start has paid out or dropped.</summary>
    static string Refilled(string json, JObject golden)
    {
        var root = Nonsense.Parse(json);
        foreach (var gap in root.Descendants().Where(value => value is JArray { Count: 0 } or { Type: JTokenType.Null }).ToList())
            if (golden.SelectToken(gap.Path) is { } content) gap.Replace(content);
        return root.ToString();
    }

    void StartOn(SavedFiles files) => RestartGame(whileClosed: null, options =>
    {
        files.WriteTo(DataFolder);
        return options;
    });

    SavedFiles QuitAndCollect()
    {
        foreach (var controller in PlayerProfile.AllControllers) controller.MarkAsDirty();
        Restart();
        SavedFiles files = [];
        foreach (string path in Files.List(PathHelper.ModelsFolder).Append(Path.Combine(DataFolder, "preferences.json")))
            if (!path.EndsWith(JointSave.BackupExtension, StringComparison.Ordinal))
                files[Path.GetRelativePath(DataFolder, path).Replace('\\', '/')] = File.ReadAllText(path);
        return files;
    }

    void PlayToNewFight(bool opensPopups)
    {
        Play(2, LongFrame);
        if (BattleTest.IsInLobby && InterruptedRun.CanContinue())
        {
            Finish(InterruptedRun.Continue());
            Play(2, LongFrame);
        }
        if (!BattleTest.IsInLobby || Application.CurrentGameState != GameState.Lobby) ReturnToLobby();

        VisitScreen(GameState.SelectVehicle);
        VisitScreen(GameState.Equipment);
        VisitScreen(GameState.Lobby);
        if (opensPopups) LookBehindEveryButton();

        // A night's rest brings new missions and offers, and must bring the energy for a fight.
        WallClock.Advance(TimeSpan.FromDays(1));
        Play(2, LongFrame);
        Assert.InRange(Controller<EnergyModelController>().EnergyCount, EnergyModelController.MaxEnergyCount, int.MaxValue);
        Assert.True(Controller<LandsModelController>().LandsCount > 0, "No land is open.");

        EnterBattle(BattleTest.FirstLand);
        Play(0.5f, LongFrame);
        Assert.True(BattleTest.Robot.Health!.Current > 0, "The robot does not live.");
    }

    /// <summary>Opens whatever the lobby offers, with all its tabs, and closes it again.</summary>
    void LookBehindEveryButton()
    {
        // What greets the player comes one after the other.
        do
        {
            BackOut();
            Play(1.5f, LongFrame);
        }
        while (!IsInGarage);
        HashSet<Type> opened = [];

        // By name, since the lobby's buttons are made anew after a visit to another screen.
        foreach (string path in Offered().FindAll(button => button.Object.Name != BattleButton).ConvertAll(PathOf))
        {
            Offered().Find(button => PathOf(button) == path)?.Clicked.Raise();
            Play(0.5f, LongFrame);
            opened.UnionWith(Objects.All<GUIPopup>().Select(popup => popup.GetType()));
            foreach (var tabs in Objects.All<Tabs>())
            {
                for (int tab = 0; tab < tabs.Looks.Count; tab++)
                {
                    tabs.Selected = tab;
                    Play(0.2f, LongFrame);
                }
            }
            BackOut();
        }
        Assert.Superset(new HashSet<Type> { typeof(ShopPopup), typeof(SettingsPopup) }, opened);

        static string PathOf(Button button) => $"{button.Object.Parent?.Name}/{button.Object.Name}";
    }

    void BackOut()
    {
        for (int tries = 0; !IsInGarage; tries++)
        {
            Assert.True(tries < MostEscapes, $"No way back to the lobby: {string.Join(", ", Offered().Select(b => b.Object.Name))}.");
            if (Offered().Find(button => button.Object.Name == "no") is { } refusal) refusal.Clicked.Raise();
            else Hands.Tap(Key.Escape);
            Play(0.5f, LongFrame);
        }
    }

    static bool IsInGarage => Offered().Exists(button => button.Object.Name == BattleButton);

    static List<Button> Offered() => Objects.All<Button>().FindAll(button => button is { Reacts: true, IsReachable: true });

    static void VisitScreen(GameState state)
    {
        Application.CurrentGameState = state;
        Play(1, LongFrame);
    }

    void ExpectNothingSetAsideBut(string path) => Assert.All(
        Directory.GetFiles(DataFolder, "*.corrupted", SearchOption.AllDirectories),
        aside => Assert.StartsWith(Path.GetFileName(path), Path.GetFileName(aside)));
}
