namespace Screens;

/// <summary>The shop's way to the card packs. It shows up to three of the player's robots, and takes turns among more.</summary>
public sealed class FragmentsOfRobotOfferButton : Script
{
    internal const string LastShownRobotsKey = "FragmentsOfHeroes_LastShownRobots";

    public static readonly Swatch Colours = new(0xE89440, 0x9C4434);

    /// <summary>One for each robot, in a row that closes up around those that are left out.</summary>
    RobotCardHand[] portraits = [];

    List<RobotNameType> currentRobotsToShow = [];

    public static SceneObject Build()
    {
        var portraits = Enumerable.Range(0, FragmentsRobots.MostShown).Select(_ => RobotCardHand.Build(144, most: 3)).ToArray();
        var picture = Ui.Box().Holding(
            Stocking.Ware("icons/card", 280).Pinned(Alignment.Centre, 50, 70),
            Stocking.Ware("icons/gift", 250).Pinned(Alignment.Centre, -50, -60));
        var open = OfferCard.Button("fragments.open").Named("Fragments").Sounding(default)
            .Calls<FragmentsOfRobotOfferButton>(it => it.OnButtonOpenPressed());
        return OfferCard.Build(Colours, picture, Ui.Text("fragments.title"), "fragments.card.about", Ui.Row(portraits), open)
            .With(new FragmentsOfRobotOfferButton { portraits = [.. portraits.Select(hand => hand.Require<RobotCardHand>())] });
    }

    void OnButtonOpenPressed()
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
        foreach (var (index, portrait) in portraits.Index()) portrait.Object.Active = index < robots.Count;
        foreach (var (robot, portrait) in robots.Zip(portraits)) portrait.Show(robot, robots.Count == 1 ? portraits.Length : 1);
    }
}
