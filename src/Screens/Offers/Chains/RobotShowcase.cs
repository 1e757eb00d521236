namespace Screens;

/// <summary>A robot's picture and name on a plate in the colours of its rarity: a small card, or a stage in the light.</summary>
public sealed class RobotShowcase : Component
{
    Image plate = null!, picture = null!;
    Label nameText = null!;
    bool isStage;

    /// <param name="plate">Holds the others by the time that a robot is shown.</param>
    public static RobotShowcase On(SceneObject plate, SceneObject picture, SceneObject name) =>
        new() { plate = plate.Require<Image>(), picture = picture.Require<Image>(), nameText = name.Require<Label>() };

    /// <summary>The caller places the figure and the name.</summary>
    public static SceneObject BuildStage(out RobotShowcase showcase, out SceneObject figure, out SceneObject name)
    {
        var picture = Ui.Icon(size: 560).With(new Beckon { FirstBeat = 0.04f, SecondBeat = 0.02f });
        figure = Ui.Box("Figure").Holding(Ui.Image(Lights.Rays).Sized(760), picture);
        name = Ui.Label(size: 88);
        var stage = Ui.Image().Named("Stage");
        showcase = On(stage, picture, name);
        showcase.isStage = true;
        return stage.With(showcase).Holding(figure, name);
    }

    public void Show(RobotNameType robot)
    {
        var vehicles = ServiceLocator.GetManager<VehicleManager>();
        var swatch = RewardCardView.SwatchOf(vehicles.GetRarity(robot));
        nameText.Text = RobotChains.NameOf(robot);
        vehicles.GetRobotSpriteReference(robot).SetLoadedSprite(picture, Object.LifeToken);
        plate.Sprite = isStage ? Plates.Panel(new(swatch.Bottom, Theme.Night.Bottom)) : Plates.Tile(swatch);
    }
}
