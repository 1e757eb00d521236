using static Game.RobotNameType;
using static Game.ServiceLocator;

namespace Game;

/// <summary>
/// Puts one robot on the chest stage, with its name and the frame of its rarity: a given one, or one drawn for a chest.
/// </summary>
public sealed class UIIncreseCardsForRobot : Component
{
    /// <summary>The draws of rarities that the player has no robot of, after which the first robot gets the fallback cards.</summary>
    const int MostAttempts = 100, FallbackCards = 10;

    /// <summary>
    /// The rare, the epic and the legendary robots that a chest can draw. The first that the player has is taken.
    /// </summary>
    static readonly RobotNameType[][] Bands = [[Miner, Jackie], [Spectre, Dred], [Spider, Alfa]];

    /// <summary>The models, in the order of their band.</summary>
    public SceneObject[] RareRobots = [], EpicRobots = [], LegendaryRobots = [];

    public SceneObject DefaltRobot = null!;

    /// <summary>Rare, epic, legendary.</summary>
    public SceneObject[] Frames = [];

    public Label RobotNameText = null!;
    public RobotoRootInChest ParentController = null!;

    int cardsTargetValueIncrease, activeRobotIndex = -1;

    /// <summary>One card of Alfa stands for the robot itself: it fills no bar, and is not added.</summary>
    public bool IsSingleAlfaCard => StoredRobotType == Alfa && cardsTargetValueIncrease == 1;

    internal RobotNameType StoredRobotType { get; private set; }

    SceneObject[][] Models => [RareRobots, EpicRobots, LegendaryRobots];

    public int GetActiveRobotIndex() => activeRobotIndex;
    public int GetCardsTargetValueIncrease() => cardsTargetValueIncrease;

    public void InitializeRobotDisplay(RobotNameType robot, int cards)
    {
        StoredRobotType = robot;
        cardsTargetValueIncrease = cards;
        DeactivateAllRobots();
        ActivateRobotScreen();
    }

    public void InitializeFromChest(ChestType chestType)
    {
        StoredRobotType = None;
        DeactivateAllRobots();
        GiveRandomReward(chestType);
    }

    public void DeactivateAllRobots()
    {
        activeRobotIndex = -1;
        foreach (var part in Models.SelectMany(band => band).Concat(Frames).Append(DefaltRobot)) part.Active = false;
    }

    public void ActivateRobotScreen()
    {
        Show(StoredRobotType);
        if (!IsSingleAlfaCard) return;
        ParentController.PlayCardsReceivedFeedback();
    }

    public void GiveRandomReward(ChestType chestType)
    {
        var (_, percent, counts) = GetManager<ChestRewardManager>().RewardStructs.AtBounds((int)chestType);
        for (int attempt = 0; attempt < MostAttempts; attempt++)
        {
            float roll = Rand.Range(0f, 100f);
            int band = roll < percent[0] ? 0 : roll < percent[0] + percent[1] ? 1 : 2;
            if (OwnedOf(band) == None) continue;
            cardsTargetValueIncrease = counts[band];
            ActivateBand(band);
            return;
        }
        CustomDebug.Log($"UIIncreseCardsForRobot: no robot of a drawn rarity is unlocked; the cards go to {Rocky}");
        cardsTargetValueIncrease = FallbackCards;
        Show(Rocky);
    }

    static RobotNameType OwnedOf(int band) => Bands[band].FirstOrDefault(GetManager<VehicleManager>().IsRobotUnlocked, None);

    internal void ActivateBand(int band)
    {
        Frames[band].Active = true;
        Show(OwnedOf(band));
    }

    void Show(RobotNameType robot)
    {
        int band = Array.FindIndex(Bands, robots => robots.Contains(robot));
        if (band < 0 && robot != Rocky) return;

        var model = band < 0 ? DefaltRobot : Models[band][Array.IndexOf(Bands[band], robot)];
        model.Active = true;
        Frames[Math.Max(0, band)].Active = true;
        activeRobotIndex = GetManager<VehicleManager>().RobotDataStructs.FindIndex(data => data.RobotNameType == robot);
        RobotNameText.Text = GetManager<LocalizationItemManager>().VehicleRobotNameTitle(robot);
    }
}
