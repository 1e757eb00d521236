namespace Screens;

/// <summary>The shop's way to the card packs. It shows up to three of the player's robots, and takes turns among more.</summary>
public sealed class FragmentsOfRobotOfferButton : Script
{
    public const string LastShownRobotsKey = "FragmentsOfHeroes_LastShownRobots";

    /// <summary>One for each robot, in a row that closes up around those that are left out.</summary>
    public RobotCardHand[] Portraits = [];

    List<RobotNameType> currentRobotsToShow = [];

    public void OnButtonOpenPressed()
    {
        if (GUIManager.IsPopupOpen(PopupType.FragmentsOfHeroesOfferPopup)) return;
        FragmentsOfHeroesOfferPopup.SetRobotsToShow(currentRobotsToShow);
        GUIManager.ShowPopupOnce(PopupType.FragmentsOfHeroesOfferPopup);
        UIEffectManager.PlayClickDefaultButtonEffects();
    }

    protected override void OnActivated() => InitializeStateOfButton();

    static List<RobotNameType> GetRobotsWithRotation(List<RobotNameType> unlocked, int count)
    {
        List<RobotNameType> last =
            [.. CustomPlayerPrefs.GetString(LastShownRobotsKey).Split(',').Select(FragmentsRobots.Parse).OfType<RobotNameType>()];
        bool isRestarted = CustomPlayerPrefs.GetBool(GamePrefs.IS_GAME_RESTARTED_KEY, true);
        if (!isRestarted && last.Count == count && last.TrueForAll(unlocked.Contains)) return last;

        // A first robot that is not found makes this 0: the turn begins anew.
        int first = unlocked.IndexOf(last.FirstOrDefault()) + 1;
        return [.. Enumerable.Range(first, count).Select(place => unlocked[place % unlocked.Count])];
    }

    void InitializeStateOfButton()
    {
        var unlocked = FragmentsRobots.Unlocked;
        if (unlocked.Count == 0)
        {
            Object.Active = false;
            return;
        }
        currentRobotsToShow = unlocked.Count > FragmentsRobots.MostShown
            ? GetRobotsWithRotation(unlocked, FragmentsRobots.MostShown)
            : unlocked;
        CustomPlayerPrefs.SetString(LastShownRobotsKey, string.Join(',', currentRobotsToShow), isSaveImmediately: true);
        ShowRobots(currentRobotsToShow);
    }

    /// <summary>The fewer the robots, the more cards each has room for.</summary>
    void ShowRobots(List<RobotNameType> robots)
    {
        foreach (var (index, portrait) in Portraits.Index()) portrait.Object.Active = index < robots.Count;
        foreach (var (robot, portrait) in robots.Zip(Portraits)) portrait.Show(robot, robots.Count == 1 ? Portraits.Length : 1);
    }
}
