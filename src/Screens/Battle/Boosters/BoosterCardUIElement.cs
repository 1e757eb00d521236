/*
 * Builds a booster's card, fills it from a BoosterCard and reports when it is picked. Build lays
 * out the can and stores its changeable parts in the script; SetupCardVisual then writes the
 * booster's data into them. A click on the button raises OnCardSelected with the card itself, from
 * which the listener can read the Id.
 */
namespace Screens;

/// <summary>One booster of the offer: a can of fuel, with a window in its side. The cards of a level-up look nothing like it.</summary>
public sealed class BoosterCardUIElement : Script
{
    internal const float Width = 312, Height = 620;

    /// <summary>How round the can's shoulders are.</summary>
    const float Shoulder = 96;

    /// <summary>The lid stands out of the top.</summary>
    const float LidWidth = 176, LidHeight = 64;

    const float WindowSize = 216;

    /// <summary>
    /// One sprite serves all cards; a radius of 108 on a side of 216 makes the window a circle.
    /// </summary>
    static readonly Sprite Window = Plates.Well(WindowSize / 2);

    public Button Button = null!;
    ButtonKeys keys = null!;
    Label title = null!, increase = null!, key = null!;
    Image face = null!, icon = null!;

    /// <summary>Shown if a video must be watched.</summary>
    SceneObject videoMark = null!;

    public Signal<BoosterCardUIElement> OnCardSelected { get; } = new();

    /// <summary>
    /// Empty until SetupCardVisual has run.
    /// </summary>
    public string Id { get; private set; } = "";

    public static SceneObject Build()
    {
        // The script comes first because the calls below write the parts they make into its
        // fields. The blue face lasts only until SetupCardVisual replaces it.
        var card = new BoosterCardUIElement();
        return Ui.Button(Theme.Blue, Shoulder,
                Ui.Image(Plates.Face(Theme.Steel, 20)).Named("Lid").Sized(LidWidth, LidHeight).Pinned(Alignment.Top, y: LidHeight * 0.3f),
                Hoop(Alignment.Top, y: -64), Hoop(Alignment.Bottom, y: 64),
                Ui.Image(Window).Named("Window").Sized(WindowSize).Pinned(Alignment.Centre, y: 96)
                    .Holding(Ui.Icon(size: WindowSize * 0.7f).As(out card.icon)),
                Ui.Label(size: 84).Tinted(Theme.Gold).Sized(Width - Theme.Gap, 96).Pinned(Alignment.Centre, y: -68).As(out card.increase),
                Ui.Label(size: Theme.BodyText).Sized(Width - 2 * Theme.Gap, 96).Pinned(Alignment.Centre, y: -160).As(out card.title),
                Ui.Icon("icons/video", 84).Pinned(Alignment.TopRight, x: -24, y: -36).As(out card.videoMark),
                Keycaps.Digit(out card.key).Pinned(Alignment.Bottom, y: 4))
            .Named("Booster").Sized(Width, Height).Having(out card.face, "Face")
            .With(new ButtonKeys()).Costing().As(out card.keys).As(out card.Button).With(card);
    }

    /// <param name="digit">The number key that picks it.</param>
    public void SetupCardVisual(BoosterCard card, bool adSkipped, int digit)
    {
        // Everything that depends on the booster is overwritten here, so a card can be set up
        // again for another one.
        Id = card.Id;
        title.Text = Texts.Translate(card.MetaData.Description);
        increase.Text = card.MetaData.BuffIncrease;
        // The load is tied to LifeToken, so that it does not outlast the card.
        card.MetaData.IconReference.SetLoadedSprite(icon, LifeToken);
        // The radius must be the one given to Ui.Button in Build, or the can would change its
        // shape with its colour.
        face.Sprite = Plates.Face(SwatchOf(card.MetaData.Palette), Shoulder);
        // The digit is added to Key.D0, so 2 gives Key.D2 and the keycap "2"; it must stay within
        // 0 to 9 to name a number key.
        videoMark.Active = !adSkipped;
        (keys.Keys, key.Text) = ([Key.D0 + digit], $"{digit}");
    }

    /// <summary>
    /// Button must be set by the time this runs, which Build sees to.
    /// </summary>
    protected override void OnCreated() => Button.Clicked.AddFixed(() => OnCardSelected.Raise(this));

    /// <summary>
    /// Yellow has no case of its own and takes the orange swatch, as would any palette added later.
    /// </summary>
    static Swatch SwatchOf(BoosterColorPaletteType palette) => palette switch
    {
        BoosterColorPaletteType.Blue => Theme.Blue,
        BoosterColorPaletteType.Purple => Theme.Purple,
        _ => Theme.Orange,
    };

    /// <summary>A ring pressed into the metal.</summary>
    static SceneObject Hoop(Alignment edge, float y) =>
        Ui.Image(Sprite.White).Named("Hoop").Tinted(Theme.Ink.WithAlpha(0.28f)).Across(edge, 10, y, margin: Theme.Border);
}
