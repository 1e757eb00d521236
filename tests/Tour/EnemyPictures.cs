/*
 * Run stages one duel after another for the chosen enemies and photographs them through a single
 * display. The command "enemies" gives each a strip of its own, saved at once; another command
 * gathers silhouettes and close-ups from all the duels on two sheets, saved after the last.
 */
using Content;
using Corvalt;

namespace Tour;

/// <summary>The commands that photograph enemies, each in a real battle on its own ground.</summary>
static class EnemyPictures
{
    const int Width = 1280, Height = 720;

    public static void Run(string command, string folder, string[] words)
    {
        // The pattern needs "--on" as the last word but one; the word after it is the land, and
        // both are cut off before the names are chosen.
        string? land = words is [.., "--on", _] ? words[^1..].Choose(GameLocations.Lands)[0] : null;
        string[] named = (land is null ? words : words[..^2]).Choose(
            GameEnemies.All.Select(kind => kind.Name), isKnown: word => GameEnemies.Named(word).Any());
        using var display = new Display((Width, Height), Quality.Full);
        using ContactSheet silhouettes = new(124, 48, columns: 9), colours = new(332, 200, columns: 6);
        foreach (var (kind, tier) in GameEnemies.Named(named))
        {
            using var duel = new EnemyDuel(kind, tier, land);
            Screen.Resize(Width, Height);
            var camera = new EnemyCamera(display, duel);
            string name = kind.NameOf(tier);
            if (command == "enemies")
            {
                new EnemyStrip(duel, camera, kind.IsBoss).Save(folder, name);
                continue;
            }

            duel.Spawn();
            // A boss is given his whole arrival and a second more, so that he is not photographed
            // halfway in.
            duel.Run(kind.IsBoss ? BossBody.ArrivalSeconds + 1 : 1.3f);
            silhouettes.Add(name, camera.Silhouette());
            colours.Add(name, camera.CloseUp(), EnemyCamera.Portrait(kind.PortraitOf(tier)));
        }

        if (command == "enemies") return;
        silhouettes.Save(folder, "silhouettes");
        colours.Save(folder, "colours");
    }
}
