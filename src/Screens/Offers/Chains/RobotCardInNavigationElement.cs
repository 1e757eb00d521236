/*
 * Builds and runs one pressable card in the strip of robots. Build puts the parts together, then
 * Initialize gives the card its robot and the callback, and a press passes that robot to the
 * callback. The card does not select itself: its owner calls SetSelected and
 * SetFreeRewardIndicator.
 */
namespace Screens;

/// <summary>One robot of a <see cref="RobotNavigationController"/>.</summary>
public sealed class RobotCardInNavigationElement : Component
{
    const float Width = 220, Height = 236;

    internal SceneObject FreeRewardIndicator = null!;
    TabLook look = null!;
    RobotShowcase showcase = null!;
    /// <summary>
    /// Null until Initialize; a press before that does nothing.
    /// </summary>
    Action<RobotNameType>? onClickCallback;

    public RobotNameType RobotType { get; private set; }

    public static SceneObject Build()
    {
        var plate = Ui.Image().Stretched();
        var picture = Ui.Icon(size: 160).Pinned(Alignment.Centre, y: 26);
        var name = Ui.Label(size: Theme.BodyText).Across(Alignment.Bottom, 48, y: 18, margin: 12);
        // Reaches 12 beyond the card on each side, 244 by 260 in all, and is held first, beneath
        // the plate, so that only a gold rim shows.
        var look = new TabLook { Chosen = Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Gold).Stretched(-12).Inactive() };
        var card = new RobotCardInNavigationElement { showcase = RobotShowcase.On(plate, picture, name), look = look };
        return Ui.Pressable(look.Chosen, plate, picture, name, Ui.Badge().Inactive().As(out card.FreeRewardIndicator))
            .Sized(Width, Height).With(card.showcase).With(look).With(card).Calls<RobotCardInNavigationElement>(it => it.OnButtonClicked());
    }

    public void Initialize(RobotNameType robotType, Action<RobotNameType> onClick)
    {
        RobotType = robotType;
        onClickCallback = onClick;
        Object.Name = $"{robotType}";
        showcase.Show(robotType);
    }

    public void SetSelected(bool isSelected) => look.IsChosen = isSelected;

    /// <summary>
    /// One assignment sets both the badge and the button's Gives, so the two can't disagree.
    /// </summary>
    public void SetFreeRewardIndicator(bool isShown) => FreeRewardIndicator.Active = Require<Button>().Gives = isShown;

    void OnButtonClicked() => onClickCallback?.Invoke(RobotType);
}
