namespace Game;

/// <summary>The gems that the second reroll of a choice costs, then the third; the last price holds for all later ones.</summary>
[Shared]
public sealed class CardsRerollCost
{
    public IReadOnlyList<int> GemsCost = [];

    public int PriceAfter(int rerollsUsed) => GemsCost.AtBounds(rerollsUsed - 1);
}
