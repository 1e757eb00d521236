namespace Game;

/// <summary>The popup that gives one of the shop's offers the whole window. The lobby hands it the beginner's pack.</summary>
public interface IShopOfferView
{
    void Initialize(ShopOfferData offer);
}

/// <summary>The popup that greets the player with a robot's chain of offers.</summary>
public interface IChainOfferView
{
    void InitializeWithRobot(RobotNameType robot);
}

/// <summary>The popup in which the steps of a robot's chain are taken.</summary>
public interface ISpecialOfferView
{
    event Action<GUIPopup>? OnBeforeDelayedHide;

    void InitializeOffer(RarityType rarity, RobotNameType robot, TimeSpan remaining, bool force);
}

/// <summary>The popup that offers to switch advertisements off, told that the player asked for it.</summary>
public interface INoAdsOfferView
{
    void InitializeFromGame();
}

/// <summary>The popup that sells the cards which a robot lacks for its next star.</summary>
public interface IRobotCardsView
{
    void InitializeScreen(RobotNameType robot, int missingCards);
}
