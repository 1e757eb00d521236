/*
 * Run enters dungeon after dungeon and counts down the boss rooms of the plan until a visit has
 * met each for the first time. A visit photographs the rooms whose names are new, then the whole
 * dungeon from above, then its boss if he is new too. The set of seen names lasts over the visits,
 * so later ones only add what was missing. Photograph moves the robot into a room and clears it
 * wave by wave.
 */
using ActionKit;
using Content;
using Game;

namespace Tour;

/// <summary>Photographs dungeons from above, and the fight in each kind of room, until it has met every boss.</summary>
sealed class DungeonPictures(Album album) : DungeonTest
{
    const string Upright = "--upright";

    readonly HashSet<string> seen = [];

    public static void Run(string folder, string[] options)
    {
        options.Choose([Upright, SampleVisit.English, SampleVisit.Russian]);
        using var album = options.Contains(Upright) ? new Album(folder, 540, 960) : new Album(folder, 1280, 720);
        using var pictures = new DungeonPictures(album);
        if (Texts.Languages.Intersect(options).FirstOrDefault() is { } language) Texts.SetLanguage(language);
        int bosses = DungeonPlan.Input().RoomTemplates.Bosses.Count;
        for (int visit = 1; bosses > 0; visit++)
            if (pictures.Visit(visit)) bosses--;
    }

    /// <summary>Tells whether it met a boss for the first time.</summary>
    bool Visit(int number)
    {
        if (number > 1) EnterDungeon();
        album.FitScreen();
        Play(1);
        album.Take($"entrance-{number}");
        Robot.Health!.Immune = true;
        // Add answers false for a known name, so it both filters and remembers. Rooms of one name
        // are photographed once, even within one dungeon.
        foreach (var room in Rooms.AllInChildren<BasicRoom>().Where(room => seen.Add(room.Object.Name))) Photograph(room);
        FromAbove($"from-above-{number}");

        var boss = Rooms.InChildren<BossRoom>()!;
        // A boss already met ends the visit here, and Run goes on to another dungeon without
        // lowering its count.
        if (!seen.Add(boss.Object.Name)) return false;
        Photograph(boss);
        PlayUntil(() => BattleTest.IsInLobby);
        return true;
    }

    void Photograph(EnemyRoom room)
    {
        // Or the terrain would keep it in the room where it is.
        Terrain.Instance!.Area = null;
        Robot.Transform.Position = Terrain.NearestOpen(room.Require<RoomOutline>().Bounds.Centre - Vector3.Forward * 4);
        PlayUntil(() => room.IsActiveRoom);
        for (int wave = 1; !room.IsCleared; wave++)
        {
            Play(2.2f);
            album.Take($"{room.Object.Name}-{wave}");
            if (room is BossRoom) PhotographBoss(room.Object.Name);
            // The wave is killed only after its pictures, and the game must then step on before
            // the loop asks again whether the room is cleared.
            foreach (var enemy in Objects.All<EnemyTypeMarker>()) enemy.Require<Health>().Kill();
            Step(2);
        }
        Play(1);
        album.Take($"{room.Object.Name}-cleared");
        if (room is not BossRoom) return;
        Play(3.5f);
        album.Take($"{room.Object.Name}-victory");
    }

    void PhotographBoss(string name)
    {
        for (int i = 1; i <= 4; i++)
        {
            Play(2.3f);
            album.Take($"{name}-fight-{i}");
        }
    }

    void FromAbove(string name)
    {
        const float Angle = 26, Pitch = 76;
        var bounds = Rooms.AllInChildren<RoomOutline>().Select(room => room.Bounds).Aggregate((a, b) => a.Including(b));
        var air = Atmosphere.Current;
        // The atmosphere is shared with the fights that follow, so its values are kept here and
        // put back after the picture.
        var (fog, shadows) = (air.Fog, air.ShadowDistance);
        // Half the ground to be seen, divided by the tangent of half the angle, with 15 % to
        // spare. The width is first divided by the aspect, so the tighter side decides. A depth of
        // 100 that decides gives 1.15 * 50 / tan 13° = about 249.
        float height = 1.15f * MathF.Max(bounds.Size.X / Camera.Aspect, bounds.Size.Z) / 2 / MathF.Tan(Angle / 2 * Maths.ToRadians);
        (air.Fog, air.ShadowDistance) = (Colour.Clear, 2 * height);
        // At a pitch of 76 degrees the view runs forward by height / tan 76°, about a quarter of
        // the height, before it meets the ground. Standing back by that much puts the centre of
        // the rooms in the middle.
        var eye = Objects.New("Overhead").At(bounds.Centre.X, height, bounds.Centre.Z - height / 4).Turned(Pitch, 0, 0)
            .With(new Camera { FieldOfView = Angle, Near = height / 2, Far = 2 * height });
        HudManager.Instance!.SetElementsVisible(false);
        album.Take(name);
        HudManager.Instance.SetElementsVisible(true);
        eye.Active = false;
        (air.Fog, air.ShadowDistance) = (fog, shadows);
    }
}
