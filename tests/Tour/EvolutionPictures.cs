using Game;
using SkiaSharp;

namespace Tour;

/// <summary>Lays each evolved weapon beside its own last level, in the same fight: a stranger must tell them apart at playing size.</summary>
static class EvolutionPictures
{
    /// <summary>What is cut out of the picture: the fight round the robot.</summary>
    static readonly SKRectI Fight = SKRectI.Create(300, 110, 680, 500);

    public static IEnumerable<string> Ids => Deck().Where(card => card.IsEvolution).Select(card => card.Id);

    public static void Run(string folder, string[] chosen)
    {
        chosen = chosen.Choose(Ids);
        using var album = new Album(folder, 1280, 720);
        using var sheet = new ContactSheet(2 * Fight.Width, Fight.Height, columns: 1);
        foreach (var evolution in Deck().Where(card => chosen.Contains(card.Id)))
        {
            var weapon = Deck().First(card => evolution.ConsumedIds.Contains(card.Id));
            sheet.Add($"{weapon.Id}, {evolution.Id}",
                Photograph(album, weapon, weapon.Ability.GetMaxLevel()), Photograph(album, evolution, 1));
        }
        sheet.Save(folder, "evolutions");
    }

    static IReadOnlyList<Card> Deck()
    {
        using var engine = new EngineTest(Screens.GameContent.Catalogue());
        return Assets.Load<CardAbilityConfig>(Content.GameTables.Cards).Abilities;
    }

    static SKBitmap Photograph(Album album, Card card, int level)
    {
        using var stage = new WeaponStage();
        stage.Show(card, level);
        using var whole = album.Photograph();
        var fight = new SKBitmap(Fight.Width, Fight.Height);
        using var canvas = new SKCanvas(fight);
        canvas.DrawBitmap(whole, -Fight.Left, -Fight.Top, new SKSamplingOptions());
        return fight;
    }
}
