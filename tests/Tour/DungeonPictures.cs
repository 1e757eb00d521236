using ActionKit;
using Content;
using Game;

namespace Tour;

/// <summary>Photographs dungeons from above, each kind of room with its last wave, and both bosses.</summary>
sealed class DungeonPictures(Album album) : DungeonTest
{
    public const string Usage = "Or photographs dungeons: dungeon FOLDER [--upright]";

    const string Upright = "--upright";
    const int Dungeons = 3;

    readonly HashSet<string> seen = [];

    public static int Run(string folder, string[] options)
    {
        using var album = options.Contains(Upright) ? new Album(folder, 540, 960) : new Album(folder, 1280, 720);
        using var pictures = new DungeonPictures(album);
        for (int visit = 1; visit <= Dungeons; visit++) pictures.Visit(visit);
        return 0;
    }

    void Visit(int number)
    {
        if (number > 1) EnterDungeon();
        album.FitScreen();
        Play(3);
        if (number == 1) album.Take("entrance");
        Robot.Health!.Immune = true;
        foreach (var room in Rooms.AllInChildren<EnemyRoom>().Where(room => seen.Add(room.Object.Name))) Photograph(room);
        FromAbove($"from-above-{number}");
    }

    void Photograph(EnemyRoom room)
    {
        Robot.Transform.Position = Terrain.NearestOpen(room.Require<RoomOutline>().Bounds.Centre);
        PlayUntil(() => room.IsActiveRoom);
        Play(2.2f);
        album.Take($"{room.Object.Name}-1");
        for (int wave = 2; !room.IsCleared; wave++)
        {
            foreach (var enemy in Objects.All<EnemyTypeMarker>()) enemy.Require<Health>().Kill();
            Play(2.2f);
            if (!room.IsCleared) album.Take($"{room.Object.Name}-{wave}");
        }
        Play(room is BossRoom ? 4 : 1);
    }

    void FromAbove(string name)
    {
        const float Angle = 26, Pitch = 76;
        var bounds = Rooms.AllInChildren<RoomOutline>().Select(room => room.Bounds).Aggregate((a, b) => a.Including(b));
        var air = Atmosphere.Current;
        var (fog, shadows) = (air.Fog, air.ShadowDistance);
        float height = 1.15f * MathF.Max(bounds.Size.X / Camera.Aspect, bounds.Size.Z) / 2 / MathF.Tan(Angle / 2 * Maths.ToRadians);
        (air.Fog, air.ShadowDistance) = (Colour.Clear, 2 * height);
        var eye = Objects.New("Overhead").At(bounds.Centre.X, height, bounds.Centre.Z - height / 4).Turned(Pitch, 0, 0)
            .With(new Camera { FieldOfView = Angle, Near = height / 2, Far = 2 * height });
        HudManager.Instance!.SetElementsVisible(false);
        album.Take(name);
        HudManager.Instance!.SetElementsVisible(true);
        eye.Active = false;
        (air.Fog, air.ShadowDistance) = (fog, shadows);
    }
}
