using static Game.ServiceLocator;

namespace Screens;

/// <summary>
/// The one door to the chest screen. Await it: the next line is the way back, and says what opens over the lobby. Without a
/// visit the task is cancelled.
/// </summary>
public sealed class ChestStage : Script
{
    public const string Address = "stages/chest";

    TaskCompletionSource? visit;

    internal RobotShow? Presented { get; private set; }

    /// <summary>Puts a robot on the stage when nothing is presented.</summary>
    [Dormant] internal Action<RobotOnStage>? Drawing { get; set; }

    static bool IsFree => GUIScreenManager.InstanceIfExist is not null && Navigation.State != GameState.Chest;

    /// <summary>
    /// The screen presents the robot and adds the cards; it does not unlock it. Without a free screen they come at once.
    /// </summary>
    [Dormant]
    public static Task Present(Prize.Cards cards) => Present(cards, isNew: false);

    /// <summary>Unlocks the robot; the screen presents it and adds its cards.</summary>
    public static Task Present(Prize.Robot robot)
    {
        bool isNew = !new RobotStanding(robot.Name).IsUnlocked;
        Prizes.Give(robot with { Amount = 0 });
        return Present(new Prize.Cards(robot.Name, robot.Amount), isNew);
    }

    /// <summary>For a robot and cards that the player has already. Without a free screen he is not shown.</summary>
    /// <param name="isNew">He has come with these cards.</param>
    public static Task Show(Prize.Cards given, bool isNew) =>
        IsFree ? Enter(new(given.Name, given.Amount, isNew, AreGiven: true)) : NoVisit();

    /// <summary>Gives them all. The screen can present one robot: the last among them, if there is any.</summary>
    public static Task GiveAndPresent(IEnumerable<Prize?> prizes, string? reportedAs)
    {
        List<Prize?> all = [.. prizes];
        int presented = all.FindLastIndex(prize => prize is Prize.Robot);
        Prizes.Give(all.Where((_, index) => index != presented), reportedAs);
        return all.ElementAtOrDefault(presented) is Prize.Robot robot ? Present(robot) : NoVisit();
    }

    internal static Task Enter(RobotShow? presented)
    {
        var stage = GetManager<ChestStage>();
        stage.Presented = presented;
        var visit = stage.visit = new();
        Navigation.State = GameState.Chest;
        return visit.Task;
    }

    internal void Leave()
    {
        var ended = visit;
        visit = null;
        Navigation.State = GameState.Lobby;
        ended?.SetResult();
    }

    static Task Present(Prize.Cards cards, bool isNew)
    {
        if (IsFree) return Enter(new(cards.Name, cards.Amount, isNew));
        Prizes.Give(cards);
        return NoVisit();
    }

    static Task NoVisit() => Task.FromCanceled(new(canceled: true));

    /// <param name="IsNew">The player did not have it until now.</param>
    /// <param name="AreGiven">The player has the cards, and only sees them arrive.</param>
    internal sealed record RobotShow(RobotNameType Robot, int Cards, bool IsNew, bool AreGiven = false);
}
