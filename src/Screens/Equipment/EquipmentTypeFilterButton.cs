/*
 * A tab that stands for one equipment type and reports taps without filtering anything itself.
 * Build fixes the type and assembles the face; InitializeView then fills in caption and icon, and
 * runs again when the language changes. A tap goes from Button through OnTap to OnClicked, whose
 * listener gets this button and can read SelectedType from it.
 */
namespace Screens;

/// <summary>Narrows the grid of items to one slot, or with <see cref="EquipmentType.None"/> shows them all.</summary>
public sealed class EquipmentTypeFilterButton : Script
{
    /// <summary>The caption has room for two lines: the longest names would else be much smaller than their neighbours.</summary>
    const float CaptionSize = 29, CaptionLines = 2.5f;

    const float IconSize = 72;

    public EquipmentType SelectedType;
    public Button Button = null!;
    internal Label Caption = null!;
    Image? icon;
    TabLook look = null!;

    public Signal<EquipmentTypeFilterButton> OnClicked { get; } = new();

    /// <summary>
    /// The slots around the robot use the same four terms, so change them together. A type without
    /// a term throws as soon as InitializeView asks for the caption.
    /// </summary>
    string Term => SelectedType switch
    {
        EquipmentType.LeftHandWeapon => "Left cannon",
        EquipmentType.RightHandWeapon => "Right cannon",
        EquipmentType.Body => "body",
        EquipmentType.Motion => "running gear",
        EquipmentType.None => "ui.all",
        _ => throw new ArgumentOutOfRangeException(nameof(SelectedType), SelectedType, null),
    };

    public static SceneObject Build(EquipmentType type)
    {
        var filter = new EquipmentTypeFilterButton { SelectedType = type };
        var chosen = Ui.Image(Plates.Face(Theme.Blue, Theme.SmallRadius)).Stretched().Inactive();
        // The caption gets 2.5 * 29 = 72.5 of height: 58 for two lines, and 14.5 to spare.
        return Ui.Button(Theme.Night, Theme.SmallRadius, chosen,
                Ui.Icon(size: IconSize).Pinned(Alignment.Top, y: -42).As(out filter.icon),
                Ui.Label(size: CaptionSize).Across(Alignment.Bottom, CaptionLines * CaptionSize, y: Theme.Border, margin: 10)
                    .As(out filter.Caption))
            .As(out filter.Button).With(filter.look = new() { Chosen = chosen })
            .Named($"Filter{type}").Filling().Flexible().With(filter);
    }

    public void InitializeView(CancellationToken token)
    {
        Caption.Text = Texts.Translate(Term);
        if (icon is not null) ServiceLocator.GetManager<SpriteManager>().SetEquipmentTypeSprite(SelectedType, icon, token);
    }

    public void SetSelectionState(bool selected) => look.IsChosen = selected;
    /// <summary>
    /// Blocking stops the taps but leaves the chosen look as it was.
    /// </summary>
    public void SetIsBlocked(bool blocked) => Button.Interactable = !blocked;

    /// <summary>
    /// Needs Button, which Build assigns before it attaches this script.
    /// </summary>
    protected override void OnCreated() => Button.Clicked.Add(OnTap);

    protected override void OnDestroyed() => Button.Clicked.Remove(OnTap);

    void OnTap() => OnClicked.Raise(this);
}
