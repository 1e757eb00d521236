namespace Screens;

/// <summary>The pedestal beside a land, with the robot that waits there or else the land's chest.</summary>
public sealed class LandsUnlockHolder : Component
{
    public LandChestUIElement LandChest = null!;
    public UnlockedRobotView UnlockedRobot = null!;
    public Image BackgroundImage = null!;

    /// <summary>For a land without a pedestal of its own.</summary>
    public Sprite? DefaultSprite;

    /// <summary>The land's own picture serves as the pedestal.</summary>
    public bool UseBaseIslandImage;

    public void ShowUnlockedRobot(LandsData land)
    {
        Show(land, chest: false);
        UnlockedRobot.UpdateRobot(land, LifeToken);
    }

    /// <summary>Shows nothing for a land without a chest.</summary>
    public void ShowChest(LandsData land)
    {
        if (land.LandChest is not { } chest) return;
        Show(land, chest: true);
        LandChest.UpdateView(land.LocationId, chest);
    }

    void Show(LandsData land, bool chest)
    {
        Object.Active = true;
        LandChest.Object.Active = chest;
        UnlockedRobot.Object.Active = !chest;
        var pedestal = UseBaseIslandImage ? land.LandVisual.LandImageReference : land.LandVisual.LandUnlockableHolderImageReference;
        if (pedestal.IsValid) pedestal.SetLoadedSprite(BackgroundImage, LifeToken);
        else BackgroundImage.Sprite = DefaultSprite;
    }
}
