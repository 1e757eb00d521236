namespace Screens;

/// <summary>The colour by which a card is known: a weapon's is also that of its shots.</summary>
public static class CardColours
{
    public static Swatch Of(Card card) => card.IsEvolution ? Theme.Yellow
        : card.Id == CurrentRun.Record.SkillId ? Theme.Blue
        : WeaponStyle.OfCard(card.Id)?.Badge ?? Theme.Green;
}
