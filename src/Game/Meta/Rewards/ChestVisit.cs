using static Game.ServiceLocator;

namespace Game;

/// <summary>Where the player is taken when the chest screen closes.</summary>
public enum ChestReturn { Lobby, RobotScreen, TrophyRoad, Missions, SeasonPass, Calendar, MegaChest }

/// <summary>The one door to the chest screen. Only it writes what that screen shows, and where it returns to.</summary>
public static class ChestVisit
{
    /// <summary>The screen draws a robot's cards as that chest would.</summary>
    public static void Open(ChestType chest, ChestReturn back)
    {
        GetManager<ProgressManager>().ChestIndexSelected = (int)chest;
        Enter(presentsRobot: false, back);
    }

    /// <summary>
    /// The screen presents the robot and adds the cards; it does not unlock it. Without a free screen they come at once.
    /// </summary>
    public static void Open(Prize.Cards cards, ChestReturn back)
    {
        if (GUIScreenManager.InstanceIfExist is null || GetManager<ApplicationManager>().CurrentGameState == GameState.Chest)
        {
            Prizes.Give(cards);
            return;
        }
        ProgressManager.TrophyRobotType = cards.Name;
        ProgressManager.RobotCardsCountInTrophy = cards.Amount;
        Enter(presentsRobot: true, back);
    }

    /// <summary>Unlocks the robot; the screen presents it and adds its cards.</summary>
    public static void Open(Prize.Robot robot, ChestReturn back)
    {
        Prizes.Give(robot with { Amount = 0 });
        Open(new Prize.Cards(robot.Name, robot.Amount), back);
    }

    /// <summary>Gives them all. The screen can present one robot: the last among them, if there is any.</summary>
    public static void GiveAndPresent(IEnumerable<Prize?> prizes, string? reportedAs, ChestReturn back)
    {
        List<Prize?> all = [.. prizes];
        int presented = all.FindLastIndex(prize => prize is Prize.Robot);
        Prizes.Give(all.Where((_, index) => index != presented), reportedAs);
        if (all.ElementAtOrDefault(presented) is Prize.Robot robot) Open(robot, back);
    }

    static void Enter(bool presentsRobot, ChestReturn back)
    {
        // Every flag is written, so that one left by an earlier visit cannot win. With none set, the way leads to the shop.
        var flags = GetManager<DebugManager>();
        flags.IsRobotInTrophyRecieved = presentsRobot;
        flags.IsNoPopup = back == ChestReturn.Lobby;
        flags.IsSelectScreen = back == ChestReturn.RobotScreen;
        flags.IsSquadPopup = back == ChestReturn.TrophyRoad;
        flags.IsMissionPopup = back == ChestReturn.Missions;
        flags.IsSeasonPassPopup = back == ChestReturn.SeasonPass;
        flags.IsMonthRewardPopup = back == ChestReturn.Calendar;
        flags.IsChestCheinPopup = back == ChestReturn.MegaChest;
        flags.IsOfferFromVehicle = flags.IsOfferFromShopPopup = flags.IsCardsReward = false;
        GetManager<ApplicationManager>().CurrentGameState = GameState.Chest;
    }
}
