namespace Screens;

/// <summary>The colours by which the kinds of card are known.</summary>
public static class HeldCards
{
    public static readonly Swatch Weapon = Theme.Red, Supply = Theme.Green, Evolution = Theme.Yellow, Skill = Theme.Blue;
}
