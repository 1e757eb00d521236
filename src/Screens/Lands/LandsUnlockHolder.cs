/*
 * Builds a pedestal image holding a robot portrait and a chest, and keeps references to them in
 * the component. ShowUnlockedRobot and ShowChest both go through Show, which activates one child
 * and deactivates the other, then fill the one that shows. Build must come first, since it sets
 * the fields these methods use.
 */
namespace Screens;

/// <summary>The pedestal beside a land, with the robot that waits there or else the land's chest.</summary>
public sealed class LandsUnlockHolder : Component
{
    internal LandChestUIElement LandChest = null!;
    UnlockedRobotView unlockedRobot = null!;
    Image pedestal = null!;

    internal static SceneObject Build()
    {
        var holder = new LandsUnlockHolder();
        var robot = Ui.Icon(size: 164).Pinned(Alignment.Centre, y: 30).As(out Image portrait)
            .Holding(
                Ui.Label().Pinned(Alignment.Top, y: 20).As(out Label name),
                Ui.Text(PrizeTile.NewRobotTerm, Theme.SmallText).Tinted(Theme.Gold).Sized(220, 44).Pinned(Alignment.Bottom))
            .With(new UnlockedRobotView { RobotImage = portrait, NameText = name }).As(out holder.unlockedRobot);
        return Ui.Icon(size: 260).Named("Pedestal").As(out holder.pedestal)
            .Holding(robot, LandChestUIElement.Build().As(out holder.LandChest)).With(holder);
    }

    public void ShowUnlockedRobot(Land land)
    {
        Show(land, chest: false);
        unlockedRobot.UpdateRobot(land);
    }

    /// <summary>Shows nothing for a land without a chest.</summary>
    public void ShowChest(Land land)
    {
        // Returning before Show switches nothing, so the holder keeps the state it had.
        if (land.LandChest is not { } chest) return;
        Show(land, chest: true);
        LandChest.UpdateView(land.LocationId, chest);
    }

    void Show(Land land, bool chest)
    {
        Object.Active = true;
        LandChest.Object.Active = chest;
        unlockedRobot.Object.Active = !chest;
        var picture = land.LandVisual.LandUnlockableHolderImageReference;
        // A valid reference loads under LifeToken, so the load is tied to this component's life;
        // otherwise the forest pedestal is used.
        if (picture.IsValid) picture.SetLoadedSprite(pedestal, LifeToken);
        else pedestal.Sprite = Assets.Load<Sprite>("lands/forest/pedestal");
    }
}
