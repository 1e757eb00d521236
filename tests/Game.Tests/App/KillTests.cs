/*
 * Records the states of the save folder while an action runs, then starts the game from each and
 * checks what the player finds. Watch hooks KeepCopy to BeforeFrame for the length of the action,
 * and KeepCopy gathers the new states in leftBehind. AssertOneOrTheOther writes them back one by
 * one and accepts only the picture from before the action and the one from after it. The test of
 * zeros in the files does without this: it blanks stretches of the main files and expects the
 * backups to restore them.
 */
using ActionKit;
using Content;

namespace Game.Tests;

/// <summary>
/// The process could be killed after any frame of a purchase, a departure or a victory, while a save is always under way.
/// The game is started on each state of the disk that this leaves.
/// </summary>
public class KillTests() : BattleTest(enter: false)
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so this list and the set of known states
    /// start empty.
    /// </summary>
    readonly List<SavedFiles> leftBehind = [];
    readonly HashSet<string> known = [];

    static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
    static int Energy => Controller<EnergyModelController>().EnergyCount;
    static LandsManager Lands => Manager<LandsManager>();

    [Fact]
    public void A_bundle_is_gone_with_its_rewards_in_hand_or_still_there()
    {
        OpenOffers();
        string id = Manager<OffersManager>().GetShopOffers()[0].Id;
        long before = Wallet.GemsAmount;
        Watch(() =>
        {
            Objects.All<SpecialOffer>().First(card => card.OfferData.Id == id).InChildren<PriceButton>()!.Button.Clicked.Raise();
            Play(1);
            Press("Claim");
            Play(1);
        });
        long after = Wallet.GemsAmount;
        // Proves that the rewards were really handed out while the frames were being recorded.
        Assert.True(after > before);

        AssertOneOrTheOther((false, before), (true, after), () => (Controller<ShopModelController>().IsOfferPurchased(id), Wallet.GemsAmount));
    }

    [Fact]
    public void The_gems_for_a_biome_are_spent_with_its_rewards_in_hand_or_not_at_all()
    {
        foreach (var land in Lands.All.Take(5)) Lands.BookVictory(land.LocationId, isMadness: false);
        Wallet.AddGems(1000);
        OpenOffers();
        var offer = Objects.First<BiomeUIElementOffer>()!;
        string id = offer.GetCurrentBiomeData().BiomeId;
        var before = Picture();
        Watch(() =>
        {
            offer.OnCollectButtonPressed();
            Play(1);
            Press("Claim");
            Play(1);
        });

        // The second argument is evaluated before the call, so it shows what the finished action
        // left, not a restarted game.
        AssertOneOrTheOther(before, Picture(), Picture);

        (bool, long, long) Picture() => (Manager<BiomesManager>().GetBiomeById(id).IsCompleted, Wallet.GemsAmount, Wallet.CoinsAmount);
    }

    [Theory]
    [InlineData(FirstLand, false)]
    [InlineData(FirstLand, true)]
    [InlineData(GameLocations.Endless, false)]
    [InlineData(GameLocations.Endless, true)]
    public void Energy_is_spent_with_the_battle_to_go_on_with_or_not_at_all(string land, bool isMad)
    {
        LandLevels.Reach(land);
        int before = Energy;
        Watch(() =>
        {
            Departure.Try(Lands.Find(land)!, isMad, Departure.EnergyCost).Forget();
            PlayUntil(() => IsInBattle);
            Play(2);
        });

        // Energy and battle must change together: full energy with a battle to continue, or less
        // energy without one, would be a third picture and fail.
        AssertOneOrTheOther((false, before), (true, before - Departure.EnergyCost), () => (InterruptedRun.CanContinue(), Energy));
        // The game now stands on the last state recorded, which must lead back into the battle.
        RestartIntoBattle();
    }

    [Fact]
    public void A_battle_that_has_not_begun_yet_can_be_gone_on_with()
    {
        EnterBattle(FirstLand);
        Objects.First<LevelSaver>()!.Save();
        // The saved battle is turned back to before its first wave: element 0, no time elapsed and
        // wave -1. Starting from it must still bring stage 0.
        var battle = CompactJson.Read<LandLevelSaveData>(CurrentRun.Record.LevelDataJson)!;
        (battle.ElementNumber, battle.ElapsedTime, battle.CurrentWave) = (0, 0, -1);
        ReturnToLobby();
        CurrentRun.Record.LevelDataJson = CompactJson.Write(battle);
        CurrentRun.Controller.MarkAsDirty();
        RestartIntoBattle();
        PlayUntil(() => Spawns.CurrentStageIndex == 0);
    }

    [Fact]
    public void A_victory_is_booked_and_paid_or_the_battle_goes_on()
    {
        EnterBattle(FirstLand);
        // Keeps the robot from dying on the way to the boss, which would end the battle without a
        // victory.
        Robot.Health!.Immune = true;
        ReachBoss();
        Pilot.PlayUntil(() => States is { CurrentGameplayState: GameplayStatesType.Gameplay, TimeInState: > 1 });
        var before = Picture();
        Watch(() =>
        {
            States.CurrentLivingBoss!.Require<Health>().Kill();
            PlayUntil(() => IsInLobby);
            Play(3);
        });

        AssertOneOrTheOther(before, Picture(), Picture);

        static (bool, long, int, int, int) Picture() => (HasBoss(), Wallet.CoinsAmount,
            Controller<PathToFameModelController>().TrophyCount, PlayerProgress.Totals.WinCount,
            Controller<LandsModelController>().LandsCount);

        // Reads the saved record instead of the living enemies, so the picture means the same in
        // battle, in the lobby and after a restart. No saved battle counts as no boss.
        static bool HasBoss() =>
            SavedBattle.Read(CurrentRun.Record)?.EnemiesSaveData.Exists(enemy => enemy.Type == ConcreteEnemyType.SpiderLord) == true;
    }

    [Fact]
    public void Wherever_a_power_cut_has_left_zeros_in_the_files_their_backups_stand_in()
    {
        const int Hole = 512;
        Manager<EquipmentManager>().AddItemTo("long-rifle+", 50);
        EnterBattle(FirstLand);
        Pilot.PlayUntil(() => Spawns.EntityCounter.Count >= 3 && Clock.Scale > 0);
        Restart();
        var whole = SavedFiles.In(DataFolder);

        // Holes overlap by half, so a spot at the edge of one lies inside another. In a file of
        // 600 bytes the rounds clear 0 to 512, 256 to 600 and 512 to 600.
        for (int start = 0; start < whole.Values.Max(text => text.Length); start += Hole / 2)
        {
            // All files that have a backup are damaged in the same round, while the backups stay
            // whole.
            foreach (string path in whole.Keys.Where(path => whole.ContainsKey(path + JointSave.BackupExtension)))
            {
                byte[] content = File.ReadAllBytes(Path.Combine(DataFolder, path));
                // Both ends are held within the file. One of 100 bytes gets the empty range 100 to
                // 100 when start is 256, and stays as it is.
                content.AsSpan(Math.Min(start, content.Length)..Math.Min(start + Hole, content.Length)).Clear();
                File.WriteAllBytes(Path.Combine(DataFolder, path), content);
            }
            Restart();
            Finish(new PlayerProfile().InitializeAsync());
            var found = SavedFiles.In(DataFolder);
            // Looks only for the files of the snapshot, so additional ones in the folder do not
            // fail the test.
            Assert.All(whole, file => Assert.Equal(file.Value, found[file.Key]));
        }
    }

    void OpenOffers()
    {
        foreach (string tab in new[] { "tab.shop", "shop.tab.offers" })
        {
            Play(1);
            Press(tab);
        }
        Play(1);
    }

    void Watch(Action play)
    {
        // Asks for a save and gives it a second of real time before recording begins, so that the
        // state from before the action is on the disk.
        Finish(Saved());
        BeforeFrame += KeepCopy;
        play();
        BeforeFrame -= KeepCopy;

        static async Task Saved()
        {
            PlayerProfile.SaveSoon();
            await Tasks.RealDelay(1);
        }
    }

    void KeepCopy()
    {
        // Asking again before each frame keeps saves coming, so copies can catch them at different
        // stages.
        PlayerProfile.SaveSoon();
        var files = SavedFiles.In(DataFolder);
        if (known.Add(WhatCounts(files))) leftBehind.Add(files);
    }

    /// <summary>Saves whose files differ only in how far they have come are one.</summary>
    static string WhatCounts(SavedFiles files)
    {
        // Once the commit mark exists, a temporary file counts in place of the file it will
        // replace. If a file holds 1 and its temporary copy 2, the state counts as 2 with the mark
        // and as 1 without it. Sorting by name keeps the order of listing from making two equal
        // states look different.
        bool isCommitted = files.ContainsKey("save.committed");
        return string.Join('\n', files.OrderBy(file => file.Key, StringComparer.Ordinal).Where(file => Path.GetExtension(file.Key) is not (".tmp" or ".bak" or ".begun" or ".committed"))
            .Select(file => isCommitted ? files.GetValueOrDefault(file.Key + JointSave.TempExtension, file.Value) : file.Value));
    }

    void AssertOneOrTheOther<T>(T before, T after, Func<T> picture)
    {
        // A set, because many states may give the same picture; both expected ones must turn up,
        // and no third.
        HashSet<T> seen = [];
        foreach (var files in leftBehind)
        {
            RestartGame(whileClosed: null, options =>
            {
                // Files left from the previous state would mix with this one, so the folder is
                // emptied first.
                Directory.Delete(DataFolder, recursive: true);
                files.WriteTo(DataFolder);
                return options;
            });
            Play(1);
            seen.Add(picture());
        }
        Assert.Equal([before, after], seen);
    }
}
