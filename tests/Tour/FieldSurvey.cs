/*
 * Takes an immune robot through the chosen lands and photographs each from set places. Run shares
 * one album and one survey among the lands, and Photograph enters a battle, empties the field and
 * takes the view from above. The endless land is then shown chunk by chunk, any other by its
 * tallest obstacle, a corner and the middle. A crowd and the boss follow, and the return to the
 * lobby lets the next land begin.
 */
using ActionKit;
using Content;
using Game;

namespace Tour;

/// <summary>Photographs each land's field: from above, its parts, with a crowd, and with the boss.</summary>
sealed class FieldSurvey(Album album) : BattleTest(enter: false)
{
    const string Upright = "--upright";
    const int Crowd = 70;
    /// <summary>An hour of walking along each axis.</summary>
    const int FarAway = 20_000;
    /// <summary>Beyond every field.</summary>
    const float Outside = 150;

    public static void Run(string folder, string[] options)
    {
        string[] lands = options.Except([Upright]).Choose(GameLocations.Lands);
        using var album = options.Contains(Upright) ? new Album(folder, 540, 960) : new Album(folder, 1280, 720);
        using var survey = new FieldSurvey(album);
        foreach (string land in lands) survey.Photograph(land);
    }

    void Photograph(string land)
    {
        EnterBattle(land);
        album.FitScreen();
        // Held from before the field is cleared, because the crowd comes through it and its object
        // is switched on again for the boss.
        var spawns = Spawns;
        ClearField();
        Robot.Health!.Immune = true;
        // An armed robot would thin out the crowd before its picture.
        Robot.Ability<WeaponHandler>()!.Enabled = false;
        Play(2);
        album.TakeFromAbove($"{land}-above", land == GameLocations.Endless ? Robot.Transform.Position : default);
        if (land == GameLocations.Endless) PhotographChunks(land);
        else PhotographCoverAndCorner(land);

        var common = spawns.AllSpawnElements.OfType<EnemySpawnElement>().First().Strategy.EnemyType;
        for (int i = 0; i < Crowd; i++) spawns.SpawnEnemy(common, default);
        Play(4);
        album.Take($"{land}-crowd");
        spawns.KillEnemies();

        Robot.Transform.Position = Terrain.NearestOpen(Robot.Transform.Position + new Vector3(-14, 0, 9));
        spawns.Object.Active = true;
        SpawnBoss();
        Play(6);
        album.Take($"{land}-arena");
        ReturnToLobby();
    }

    void PhotographCoverAndCorner(string land)
    {
        // Picks the tallest obstacle as it stands: a mesh 3 high at scale 2 counts 6 and beats one
        // 5 high at scale 1.
        var (kind, spot) = GameLocations.Looks[land]().Plan.Obstacles.MaxBy(one => one.Kind.Mesh.Bounds.Max.Y * one.Spot.Scale);
        Visit($"{land}-cover", spot.Point.OnGround + Vector3.Forward * kind.Half.Y);
        // This lies beyond the field, so NearestOpen in Visit brings the robot back to open ground
        // near that corner.
        Visit($"{land}-corner", new(Outside, 0, Outside));
        Visit($"{land}-middle", default);
    }

    /// <summary>One of each kind, a corner at which four meet, and then away to where numbers begin to lose their precision.</summary>
    void PhotographChunks(string land)
    {
        HashSet<string> seen = [];
        int kinds = StormDesertPlace.Storm.Chunks.DistinctBy(chunk => chunk.Name).Count();
        // Walks along X one chunk at a time until all names have been met, which relies on each
        // kind turning up on that line.
        for (int x = 0; seen.Count < kinds; x += EndlessLook.ChunkSize)
        {
            Robot.Transform.Position = Vector3.UnitX * x;
            Play(0.5f);
            foreach (var chunk in Objects.All<LocationChunk>())
                if (seen.Add(chunk.Object.Name)) Visit($"{land}-{chunk.Object.Name}", chunk.Transform.Position);
        }
        Visit($"{land}-seam", new Vector3(1, 0, 1) * EndlessLook.ChunkSize / 2);
        Visit($"{land}-far", new Vector3(1, 0, 1) * (FarAway + EndlessLook.ChunkSize / 2));
    }

    void Visit(string name, Vector3 place)
    {
        Robot.Transform.Position = place;
        // The surroundings get half a second to form round the robot before NearestOpen searches
        // them; the endless land lays its chunks as the robot moves.
        Play(0.5f);
        Robot.Transform.Position = Terrain.NearestOpen(place);
        Play(2.5f);
        album.Take(name);
    }
}
