/*
 * Damages the save files of a won battle one at a time and checks that the next start rebuilds the
 * complete set from what is left. WinWithEveryFile makes the saves, and each round restarts the
 * game over one damaged file, loads a profile and saves it again. Every round compares the folder
 * with the same snapshot, so it also hands the next round a whole set.
 */
namespace Game.Tests;

public class DamageTests() : BattleTest(enter: false)
{
    static readonly Func<string, string?>[] damages =
    [
        text => text[..(text.Length / 2)],
        text => new('\0', text.Length),
        _ => "",
        _ => null,
    ];

    [Fact]
    public void After_a_paid_victory_any_one_file_comes_back_whole_however_it_was_damaged()
    {
        WinWithEveryFile();
        var whole = SavedFiles.In(DataFolder);
        Assert.True(whole.Count > 2 * SavedFiles.Golden().Count);
        foreach (var (path, text) in whole)
        {
            // A damaged backup must raise no incident, any other file exactly one.
            LoadOutcome[] outcome = Path.GetExtension(path) == JointSave.BackupExtension ? [] : [LoadOutcome.Restored];
            foreach (var damage in damages)
            {
                Restart(options =>
                {
                    // Null stands for a lost file; an empty text still writes an empty file.
                    if (damage(text) is { } remains) File.WriteAllText(Path.Combine(DataFolder, path), remains);
                    else File.Delete(Path.Combine(DataFolder, path));
                    return options with { Catalogue = new() };
                });
                var profile = new PlayerProfile();
                Finish(profile.InitializeAsync());
                Assert.Equal(outcome, PlayerProfile.LoadIncidents.Select(incident => incident.Outcome));

                PlayerProfile.ForgetIncidents();
                profile.Save();
                // A copy set aside is not in the snapshot and would upset the comparison.
                Files.Delete(path + Files.AsideExtension);
                Assert.Equal(whole, SavedFiles.In(DataFolder));
            }
        }
    }

    void WinWithEveryFile()
    {
        RestartGame(whileClosed: null, options =>
        {
            SavedFiles.Golden().WriteTo(DataFolder);
            return options;
        });
        long coins = Controller<CurrenciesModelController>().CoinsAmount;
        EnterBattle(FirstLand);
        Play(1);
        Outcome.TriggerWin();
        PlayUntil(() => IsInLobby);
        Play(3);
        Assert.True(Controller<CurrenciesModelController>().CoinsAmount > coins);
        Restart();
    }
}
