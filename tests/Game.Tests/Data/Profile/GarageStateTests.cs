/*
 * Checks robots, their shared level, cards, free spins, equipment and stored chest counts. Some
 * tests act on a new player, others call RestartWith to load a model from handwritten JSON. Events
 * are collected in lists, so both their order and the absence of an event are checked.
 */
using static Game.RobotNameType;

namespace Game.Tests;

public sealed class GarageStateTests : ProfileTest
{
    static RobotsModelController Robots => Controller<RobotsModelController>();

    [Fact]
    public void A_new_player_has_only_Rocky_and_a_robot_is_unlocked_once()
    {
        List<RobotNameType> unlocked = [];
        Robots.OnRobotUnlocked.Add(unlocked.Add);
        Assert.Equal((true, 12), (Robots.IsRobotUnlocked(Rocky), Robots.GetRobotCardsAmount(Rocky)));
        Assert.Equal((false, 1), (Robots.IsRobotUnlocked(None), Robots.GetMaxLevelForRobot(Dred)));
        // Adding zero stars must not mark the model as changed.
        Robots.IncreaseAbilityStars(Dred, 0);
        Assert.False(Robots.IsDirty);

        // None and the already unlocked Rocky raise no event, and the second Dred is ignored,
        // which leaves a single entry.
        foreach (var robot in new[] { None, Rocky, Dred, Dred }) Robots.UnlockRobot(robot);

        Assert.Equal([Dred], unlocked);
    }

    /// <summary>
    /// The stored level is the shared level held between 1 and stars + 1; in battle the limit is 60
    /// * (stars + 1). With 250 shared and 2 stars that gives 3 and 180. A shared level of 0 counts
    /// as 1, and the 9 in the JSON is overruled.
    /// </summary>
    [Theory]
    [InlineData(0, 2, 1, 1)]
    [InlineData(5, 2, 3, 5)]
    [InlineData(61, 0, 1, 60)]
    [InlineData(250, 2, 3, 180)]
    public void Each_star_allows_one_stored_level_and_sixty_in_battle(int shared, int stars, int stored, int inBattle)
    {
        RestartWith<RobotsModel>($$"""{"Robots":[{"Type":3,"Level":9,"AbilityStarsUnlocked":{{stars}}}],"GlobalLevel":{{shared}}}""");
        var run = Controller<LoadedLevelModelController>();

        run.SetRobot(Spectre);

        Assert.Equal(stored, Robots.GetRobotLevel(Spectre));
        Assert.Equal((3, inBattle), (run.GetLevelData().RobotTypeIndex, run.GetLevelData().RobotLevel));
    }

    [Fact]
    public void A_level_up_reaches_unlocked_robots_at_once_and_locked_ones_when_they_are_read()
    {
        Robots.IncreaseAbilityStars(Rocky, 1);
        Robots.IncreaseAbilityStars(Miner, 4);
        OwnedRobot rocky = Robots.GetRobot(Rocky), miner = Robots.GetRobot(Miner);
        List<int> heard = [];
        // Reads the level inside the handler, which proves that the event comes after the level
        // has been raised.
        Robots.OnAnyRobotUpgraded.Add(() => heard.Add(Robots.GetGlobalLevel()));

        Robots.IncreaseRobotLevel();
        Robots.IncreaseRobotLevel();

        Assert.Equal([2, 3], heard);
        // Rocky stops at 2 because one star allows no more. Miner is locked and still holds 1, so
        // this must be checked before GetRobotLevel below brings him up to 3.
        Assert.Equal((2, 1), (rocky.Level, miner.Level));
        Assert.Equal(3, Robots.GetRobotLevel(Miner));
    }

    [Fact]
    public void Cards_and_free_spins_announce_their_changes_and_stop_at_nothing()
    {
        var talents = Controller<TalentsModelController>();
        List<object> heard = [];
        Robots.OnCardsChanged.Add((delta, robot) => heard.Add((delta, robot)));
        talents.OnFreeSpinsAmountChanged.Add(change => heard.Add((change.NewValue, change.Delta)));

        // Rocky has 12 cards, so removing 15 is refused whole, without an event, and removing 12
        // succeeds. Taking two spins from none is likewise silent, as is the second attempt to use
        // the single spin.
        Robots.RemoveRobotsCards(Rocky, 15);
        Robots.RemoveRobotsCards(Rocky, 12);
        talents.AddFreeSpins(-2);
        talents.AddFreeSpins(1);

        Assert.Equal([true, false], [talents.TryUseFreeSpin(), talents.TryUseFreeSpin()]);
        Assert.Equal([(-12, Rocky), (1, 1), (0, -1)], heard);
        Assert.Equal(0, Robots.GetRobotCardsAmount(Rocky));
    }

    /// <summary>
    /// The robot prefix is dropped, the slot gets its present name and the number is kept. The last
    /// case is already in the present form and must pass through untouched.
    /// </summary>
    [Theory]
    [InlineData("Rocky_left_hand_2", "LeftHandWeapon_2")]
    [InlineData("Rocky_motion_1", "Motion_1")]
    [InlineData("Spider_Body_3", "Body_3")]
    [InlineData("Body_3", "Body_3")]
    public void Items_of_earlier_versions_get_their_present_names(string stored, string expected)
    {
        RestartWith<EquipmentModel>(
            $$$"""{"RobotsEquipment":{"EquipedItems":[{"Id":"{{{stored}}}"}],"AllEquipmentItems":[{"Id":"{{{stored}}}"}]}}""");
        // Gives the second start a file and a backup that are identical, so that the dirty check
        // below turns on the renaming alone.
        File.Copy(FileOf<EquipmentModel>(), FileOf<EquipmentModel>() + JointSave.BackupExtension);
        KillAndRestart();
        var equipment = Controller<EquipmentModelController>();

        var data = equipment.GetData();

        Assert.Equal((expected, expected), (data.EquipedItems[0].Id, data.AllEquipmentItems[0].Id));
        Assert.Equal(stored != expected, equipment.IsDirty);
    }

    [Fact]
    public void Setting_stored_keys_without_reading_them_first_is_not_lost()
    {
        RestartWith<PlayerStorageModel>("""{"StorageData":{"FreeChestOpenings":[{"ChestType":1,"FreeOpeningCount":3}]}}""");

        // No getter may be called before this line, or the test would no longer cover setting a
        // value while the stored 3 is still unread.
        Controller<PlayerStorageModelController>().SetFreeChestOpeningCount(ChestType.Silver, 9);
        RestartProfile();

        Assert.Equal(9, Controller<PlayerStorageModelController>().GetFreeChestOpeningCount(ChestType.Silver));
    }
}
