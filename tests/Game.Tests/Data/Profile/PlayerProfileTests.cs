/*
 * Checks when the profile's models reach the disk and that a kill at a bad moment never leaves
 * them at odds. A test changes models through their controllers, lets frames or minutes pass, and
 * then looks for the files or calls KillAndRestart and reads what survived. The properties look
 * their controller up again at each use, so after a restart they give the one of the new profile.
 * Disk.ChangesLeft is a budget of disk operations: a value below zero means that the save wanted
 * more than it had.
 */
namespace Game.Tests;

public sealed class PlayerProfileTests : ProfileTest
{
    /// <summary>
    /// Four frames make a second, so a minute of waiting costs 240 steps.
    /// </summary>
    const float LongFrame = 0.25f;

    static CurrenciesModelController Currencies => Controller<CurrenciesModelController>();
    static PathToFameModelController Fame => Controller<PathToFameModelController>();
    /// <summary>
    /// Tells only that the file exists, not what is in it, so it is of use up to the first save of
    /// the currencies.
    /// </summary>
    static bool CoinsAreSaved => File.Exists(FileOf<CurrenciesModel>());

    [Fact]
    public void Controllers_are_found_by_their_exact_class_and_only_after_loading()
    {
        Assert.Equal("Not found ModelController by type:IModelController)", Assert.ThrowsAny<Exception>(Controller<IModelController>).Message);

        // Constructing a profile is enough to make the lookup fail until InitializeAsync has
        // finished.
        var profile = new PlayerProfile();
        Assert.Equal("PlayerProfile not initialized", Assert.ThrowsAny<Exception>(() => Currencies).Message);

        Finish(profile.InitializeAsync());
        Currencies.AddCoins(5);
        // The second initialization must not load again: the 5 coins were never saved, so a reload
        // would give 1200 and not 1205.
        Finish(profile.InitializeAsync());
        Assert.Equal(1205, Currencies.CoinsAmount);
    }

    [Fact]
    public void Only_a_changed_model_is_written()
    {
        Profile.Save();
        Assert.False(CoinsAreSaved);

        Currencies.AddGems(3);
        Profile.Save();
        Assert.Equal("""{"CoinsAmount":1200,"GemsAmount":3}""", Files.ReadAll("Models/ZElvoGames.PlayerProfile.Models.CurrenciesModel"));

        // With a budget of zero a single write would push the counter below zero, so a counter
        // still at zero proves that the clean models were left alone.
        Disk.ChangesLeft = 0;
        Profile.Save();
        Assert.Equal(0, Disk.ChangesLeft);
    }

    [Fact]
    public void It_saves_each_real_minute_counted_from_the_return_of_the_focus()
    {
        // Game time stands still, so only real time can bring the save about. The 40 seconds
        // before the focus returns must not count: otherwise the save would come 20 seconds into
        // the next wait, and the check after 59 seconds would find a file.
        Clock.Scale = 0;
        Play(40, LongFrame);
        Profile.ApplicationFocus(true);
        Currencies.AddCoins(1);
        CustomPlayerPrefs.SetInt("seen", 4);

        Play(59, LongFrame);
        Assert.False(CoinsAreSaved);
        // 59 + 10 seconds pass the minute and leave the save some frames in which to finish.
        Play(10, LongFrame);
        Assert.False(Currencies.IsDirty);
        Assert.Contains("seen", Files.ReadAll("preferences.json"));

        Currencies.AddCoins(1);
        Play(65, LongFrame);
        KillAndRestart();
        Assert.Equal(1202, Currencies.CoinsAmount);
    }

    [Fact]
    public void A_periodic_save_asks_the_battle_first_and_writes_one_moment_over_several_frames()
    {
        Objects.New("Saver").Add<Saver>();
        Currencies.SetCoins(1);
        PlayUntil(() => CoinsAreSaved, mostSeconds: 61);
        // The currencies are on disk and the trophies are not, which shows that the save is still
        // under way.
        Assert.False(File.Exists(FileOf<PathToFameModel>()));

        // These values come too late for the running save. It must write the moment at which it
        // began, 1 coin and the Saver's 9 trophies, and leave both models dirty for the next one.
        Currencies.SetCoins(2);
        Fame.SetTrophies(2);
        Play(1);
        Assert.True(Currencies.IsDirty && Fame.IsDirty);
        KillAndRestart();
        Assert.Equal((1, Saver.Trophies), (Currencies.CoinsAmount, Fame.TrophyCount));
    }

    [Fact]
    public void A_price_reaches_the_disk_with_its_reward_or_waits_for_it()
    {
        var owner = Objects.New("Chest").Add<Saver>();
        Currencies.SetCoins(1);
        _ = new PendingGrant(owner, () => Currencies.AddGems(3));
        // The coins are changed but their reward is pending, so even a save asked for soon has to
        // hold back for these 30 seconds.
        PlayerProfile.SaveSoon();
        Play(30, LongFrame);
        Assert.Equal((0, false), (Currencies.GemsAmount, CoinsAreSaved));

        PlayUntil(() => CoinsAreSaved, mostSeconds: 31);
        KillAndRestart();
        // By the time the coins are on disk the gems must be there too, though nothing in the test
        // paid the grant out.
        Assert.Equal((1, 3), (Currencies.CoinsAmount, Currencies.GemsAmount));
    }

    [Fact]
    public void A_kill_in_any_frame_of_a_periodic_save_leaves_a_battle_either_owed_or_paid()
    {
        const int Pay = 500;
        bool wasWhole = false;
        // Each round kills the game one frame later than the last, until the save is finished
        // before the kill. Thus every frame of the save is tried, however many it takes.
        for (int frames = 0; !wasWhole; frames++)
        {
            Controller<MatchResultModelController>().SetResultData(new ResultData());
            Profile.Save();
            long before = Currencies.CoinsAmount;

            // Clearing the result and paying for it belong together. On disk there may be the
            // result with the old coins, or no result and 500 more.
            Controller<MatchResultModelController>().ClearResultData();
            Currencies.AddCoins(Pay);
            while (!Profile.IsSaving) Loop.Step(LongFrame);
            for (int i = 0; i < frames; i++) Loop.Step(LongFrame);
            // This has to be read before the restart, which replaces the controller.
            wasWhole = !Controller<MatchResultModelController>().IsDirty;
            KillAndRestart();

            bool wasPaid = !Controller<MatchResultModelController>().HasResultData;
            Assert.Equal(wasPaid ? before + Pay : before, Currencies.CoinsAmount);
        }
    }

    [Fact]
    public void Losing_the_focus_during_a_periodic_save_writes_the_newest_state_at_once_and_for_good()
    {
        Currencies.SetCoins(1);
        Fame.SetTrophies(1);
        // Stops between the two files: the currencies are written, while the old trophy count
        // still waits for its turn.
        PlayUntil(() => CoinsAreSaved, mostSeconds: 61);

        Fame.SetTrophies(2);
        Profile.ApplicationFocus(false);
        Assert.False(Fame.IsDirty);
        // Gives the interrupted save time to go on. If it did, it would put its older count of 1
        // over the 2.
        Play(1);
        KillAndRestart();
        Assert.Equal(2, Fame.TrophyCount);
    }

    [Fact]
    public void A_save_that_is_killed_in_the_middle_of_a_periodic_one_mixes_neither_with_the_other()
    {
        bool wasCut = true;
        // The budget grows by one operation a round, so the save is cut at each of its steps in
        // turn until it fits. The amount grows by 10, so that no round can pass with the values of
        // an earlier one.
        for (int operations = 0, amount = 10; wasCut; operations++, amount += 10)
        {
            // The two loops below wait for the temporary file of the currencies to come and go,
            // which leaves the periodic save in its middle.
            SetBoth(amount);
            while (!Files.Exists(FileOf<CurrenciesModel>() + ".tmp")) Loop.Step(LongFrame);
            while (Files.Exists(FileOf<CurrenciesModel>() + ".tmp")) Loop.Step(LongFrame);
            SetBoth(amount + 1);
            Disk.ChangesLeft = operations;
            Profile.Save();
            wasCut = Disk.ChangesLeft < 0;
            if (Profile.IsSavingFailing) ExpectError("[Save] Controller save failed");
            KillAndRestart();

            Assert.InRange(Fame.TrophyCount, amount, amount + 1);
            // In the first round 10 and 10 or 11 and 11 are right; 10 and 11 would be a mixture of
            // both saves.
            Assert.Equal(Fame.TrophyCount, Currencies.CoinsAmount);
        }

        static void SetBoth(int amount)
        {
            Currencies.SetCoins(amount);
            Fame.SetTrophies(amount);
        }
    }

    /// <summary>
    /// Changes the trophies at the last moment before a save, as a battle would. The test of the
    /// pending grant needs it only as an owner.
    /// </summary>
    sealed class Saver : Script
    {
        public const int Trophies = 9;

        protected override void OnActivated() =>
            Listen(PlayerProfile.BeforeSave, () => Fame.SetTrophies(Trophies));
    }
}
