namespace Screens;

/// <summary>One robot of a <see cref="RobotNavigationController"/>.</summary>
public sealed class RobotCardInNavigationElement : Component
{
    const float Width = 220, Height = 236;

    internal SceneObject FreeRewardIndicator = null!;
    SceneObject selectedMark = null!;
    RobotShowcase showcase = null!;
    Action<RobotNameType>? onClickCallback;

    public RobotNameType RobotType { get; private set; }

    public static SceneObject Build()
    {
        var plate = Ui.Image().Stretched();
        var picture = Ui.Icon(size: 160).Pinned(Alignment.Centre, y: 26);
        var name = Ui.Label(size: Theme.BodyText).Across(Alignment.Bottom, 48, y: 18, margin: 12);
        var card = new RobotCardInNavigationElement { showcase = RobotShowcase.On(plate, picture, name) };
        return Ui.Pressable(
                Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Gold).Stretched(-12).Inactive().As(out card.selectedMark),
                plate, picture, name,
                Ui.Badge().Inactive().As(out card.FreeRewardIndicator))
            .Sized(Width, Height).With(card.showcase).With(card).Calls<RobotCardInNavigationElement>(it => it.OnButtonClicked());
    }

    public void Initialize(RobotNameType robotType, Action<RobotNameType> onClick)
    {
        RobotType = robotType;
        onClickCallback = onClick;
        Object.Name = $"{robotType}";
        showcase.Show(robotType);
    }

    public void SetSelected(bool isSelected)
    {
        selectedMark.Active = isSelected;
        TellKeys();
    }

    public void SetFreeRewardIndicator(bool isShown)
    {
        FreeRewardIndicator.Active = isShown;
        TellKeys();
    }

    void TellKeys() => Require<Button>().Gives = FreeRewardIndicator.Active && !selectedMark.Active;

    void OnButtonClicked() => onClickCallback?.Invoke(RobotType);
}
