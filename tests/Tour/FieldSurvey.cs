using ActionKit;
using Content;
using Game;

namespace Tour;

/// <summary>Photographs each land's field: from above, with a crowd, behind cover, at its corner and with the boss.</summary>
sealed class FieldSurvey(Album album) : BattleTest(enter: false)
{
    public const string Usage = "Or photographs the fields: fields FOLDER [LOCATION]... [--upright]";

    const string Upright = "--upright";
    const int Crowd = 70;
    /// <summary>Beyond every field.</summary>
    const float FarAway = 150;

    public static int Run(string folder, string[] options)
    {
        using var album = options.Contains(Upright) ? new Album(folder, 540, 960) : new Album(folder, 1280, 720);
        using var survey = new FieldSurvey(album);
        string[] named = [.. options.Except([Upright])];
        foreach (string land in named.Length > 0 ? named : [.. GameLocations.Looks.Keys]) survey.Photograph(land);
        return 0;
    }

    void Photograph(string land)
    {
        EnterBattle(land);
        album.FitScreen();
        var spawns = Spawns;
        ClearField();
        Robot.Health!.Immune = true;
        Robot.Ability<WeaponHandler>()!.Enabled = false;
        Play(2);
        album.TakeFromAbove($"{land}-above");

        var elements = spawns.AllSpawnElements;
        var common = elements.OfType<EnemySpawnElement>().First().Strategy.EnemyType;
        for (int i = 0; i < Crowd; i++) spawns.SpawnEnemy(common, default);
        Play(4);
        album.Take($"{land}-crowd");

        spawns.KillEnemies();
        var (kind, spot) = GameLocations.Looks[land]().Plan.Obstacles.MaxBy(one => one.Kind.Mesh.Bounds.Max.Y * one.Spot.Scale);
        Robot.Transform.Position = Terrain.NearestOpen(spot.Point.OnGround + Vector3.Forward * kind.Half.Y);
        Play(2);
        album.Take($"{land}-cover");

        Robot.Transform.Position = Terrain.NearestOpen(new(FarAway, 0, FarAway));
        Play(3);
        album.Take($"{land}-corner");

        Robot.Transform.Position = Terrain.NearestOpen(new(-14, 0, 9));
        spawns.Object.Active = true;
        spawns.SpawnBoss(elements.OfType<BossSpawnElement>().First().Strategy.EnemyType, default);
        Play(6);
        album.Take($"{land}-arena");
        ReturnToLobby();
    }
}
