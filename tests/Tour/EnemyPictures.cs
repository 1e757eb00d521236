using Content;
using Corvalt;

namespace Tour;

/// <summary>The commands that photograph enemies, each in a real battle on its own ground.</summary>
static class EnemyPictures
{
    public const string Usage = """
        enemies FOLDER [NAME...] [--on LAND]   a strip of each one's life. A name is a land, a kind, or a tier like spider-2
        sheets FOLDER [NAME...] [--on LAND]    all side by side: their silhouettes, and in colour with their portraits
        """;

    const int Width = 1280, Height = 720;

    public static int Run(string command, string folder, string[] words)
    {
        string? land = words is [.., "--on", var id] ? id : null;
        var enemies = GameEnemies.Named(land is null ? words : words[..^2]).ToList();
        if (enemies.Count == 0)
        {
            Console.WriteLine($"Expected a land or one of {string.Join(", ", GameEnemies.All.Select(kind => kind.Name))}.");
            return 2;
        }

        using var display = new Display((Width, Height), Quality.Full);
        using ContactSheet silhouettes = new(124, 48, columns: 9), colours = new(332, 200, columns: 6);
        foreach (var (kind, tier) in enemies)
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
            duel.Run(kind.IsBoss ? BossBody.ArrivalSeconds + 1 : 1.3f);
            silhouettes.Add(name, camera.Silhouette());
            colours.Add(name, camera.CloseUp(), EnemyCamera.Portrait(kind.PortraitOf(tier)));
        }

        if (command == "enemies") return 0;
        silhouettes.Save(folder, "silhouettes");
        colours.Save(folder, "colours");
        return 0;
    }
}
