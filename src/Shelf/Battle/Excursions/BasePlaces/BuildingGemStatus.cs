/*
 * Copies the building's state into label and bar every frame, so all three fields must be set
 * before the first one; with 15 of 40 points paid the label shows 25.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>Shows over a building what its next level still costs.</summary>
public sealed class BuildingGemStatus : Script
{
    public Building Building = null!;
    public Label GemCounter = null!;
    public ProgressBar ProgressBar = null!;

    protected override void OnFrame(float dt)
    {
        if (Building.CurrentLevel >= Building.MaxLevel) GemCounter.Text = "max";
        else GemCounter.SetNumber(Building.PointsForUpgrade - Building.Points);
        ProgressBar.Set(Building.Points, 0, Building.PointsForUpgrade);
    }
}
