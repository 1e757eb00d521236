namespace Tour;

/// <summary>Lets a practised pilot play a whole land, and lays out a picture of every 15 seconds; also keeps its busiest moment and an attack of its boss.</summary>
sealed class RunStrip(Album album) : BattleTest(enter: false)
{
    /// <summary>Leaves the strip out.</summary>
    const string OnlyBusiest = "--busiest";
    const int Width = 1280, Height = 720, Columns = 4;
    /// <summary>Seconds of fighting between two pictures of the strip, and between two looks for the busiest moment.</summary>
    const float Stride = 15, Beat = 1.5f;
    /// <summary>A moment is photographed as the busiest when it has this many times the enemies in view of the one before.</summary>
    const float Busier = 1.15f;
    const float MostSeconds = 1200;

    public static void Run(string folder, string[] options)
    {
        string[] lands = options.Except([OnlyBusiest]).Choose(LandLevels.ByLocation.Keys);
        using var album = new Album(folder, Width, Height);
        foreach (string land in lands)
        {
            using var run = new RunStrip(album);
            using var sheet = options.Contains(OnlyBusiest) ? null : new ContactSheet(Width * 3 / 8, Height * 3 / 8, Columns);
            run.Photograph(land, sheet);
            sheet?.Save(folder, land);
        }
    }

    static int InView() => Spawns.EntityCounter.AliveEntities
        .Count(enemy => Camera.Main!.WorldToViewport(enemy.Transform.Position) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 });

    /// <summary>The warnings that are more than half full.</summary>
    public static int RipeMarks() => EnemyDuel.Marks.Count(mark => mark.ShownMaterial.Fill is > 0.5f and < 0.7f);

    void Photograph(string land, ContactSheet? sheet)
    {
        LandLevels.Reach(land);
        EnterBattle(land);
        album.FitScreen();
        Pilot.Skill = Skill.Practised;
        Robot.Health!.Hit.Add(hit => hit.Health.Current = hit.Health.Current > 0 ? hit.Health.Current : hit.Health.Maximum);

        var (start, outcome) = (Clock.Now, Outcome);
        float nextPicture = Stride, nextLook = 0;
        int busiest = 0;
        Pilot.PlayUntil(() =>
        {
            float now = Clock.Now - start;
            if (Clock.Scale < 1) return outcome.ExitType is not null;
            if (now >= nextPicture)
            {
                nextPicture += Stride;
                sheet?.Add($"{now:0} s, wave {Spawns.CurrentStageIndex + 1}, {Spawns.EntityCounter.Count} alive", album.Photograph());
            }
            if (now >= nextLook)
            {
                nextLook = now + Beat;
                if (InView() > busiest * Busier) album.Take($"{land}-busiest", worth: busiest = InView());
            }
            if (Spawns.HasBoss && RipeMarks() is > 0 and int marks) album.Take($"{land}-boss", worth: marks);
            return outcome.ExitType is not null;
        }, MostSeconds);
    }
}
