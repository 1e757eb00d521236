using Game;

namespace Content;

/// <summary>Its object appears on the building above it with that level.</summary>
sealed class LevelPart : Component
{
    public int From;
}

/// <summary>Shows on the building beside it what has been paid, and the parts of its level.</summary>
sealed class BuildingGrowth : Script
{
    /// <summary>Seconds in which a part grows out of the building.</summary>
    const float Rise = 0.5f;

    public required GroundMark Pad;

    Building building = null!;
    int shownLevel;

    protected override void OnCreated() => building = Require<Building>();

    protected override void OnFrame(float dt)
    {
        bool isOpen = building.CurrentLevel < building.MaxLevel;
        Pad.Visible = isOpen;
        Pad.Material.Fill = (float)building.Points / building.PointsForUpgrade;
        while (shownLevel < building.CurrentLevel) Show(++shownLevel);
    }

    void Show(int level)
    {
        foreach (var part in AllInChildren<LevelPart>(inactiveToo: true))
        {
            if (part.From != level) continue;
            var size = part.Transform.LocalScale;
            part.Transform.LocalScale = Vector3.Zero;
            part.Object.Active = true;
            part.Transform.TweenScale(size, Rise).Eased(Ease.OutBack);
        }
    }
}
