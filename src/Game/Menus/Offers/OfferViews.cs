namespace Game;

/// <summary>The popup that gives one of the shop's offers the whole window. The lobby hands it the beginner's pack.</summary>
public interface IShopOfferView
{
    void Initialize(ShopOfferData offer);
}

/// <summary>The popup that sells the cards which a robot lacks for its next star.</summary>
public interface IRobotCardsView
{
    void InitializeScreen(RobotNameType robot, int missingCards);
}
