using Corvalt;
using Game;

namespace Benchmarks;

/// <summary>
/// Photographs every weapon at levels 1, 3, 5 and evolved against a crowd, each at its most violent moment, into the folder
/// CORVALT_PHOTOS. CORVALT_CARDS may list the ids.
/// </summary>
sealed class WeaponPhotos : IBenchmark
{
    public string Name => "photos";

    public void Run(Budgets budgets)
    {
        string folder = Environment.GetEnvironmentVariable("CORVALT_PHOTOS") ?? "artifacts/photos";
        var weapons = CardsBenchmark.ChosenCards().Where(card => card.MetaData.Type == CardType.Weapon);
        using var display = new Display((1280, 720), Quality.Automatic);
        foreach (var card in weapons)
        {
            int highest = card.Ability.GetMaxLevel();
            foreach (int level in card.IsEvolution ? [1] : (int[])[1, (highest + 1) / 2, highest])
            {
                // Each in a battle of its own: the wave would end meanwhile, and its break cover the picture.
                using var stage = new WeaponStage(CardsBenchmark.RobotOf(card));
                stage.Show(card, level);
                using var picture = display.Photograph();
                picture.SavePng(folder, $"{card.Id}-{level}");
            }
        }
    }
}
