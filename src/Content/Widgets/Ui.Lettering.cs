namespace Content;

// Text. What takes a term follows the player's language and is named after the term.
public static partial class Ui
{
    /// <summary>Outlined lettering for what no language changes, or what code fills in.</summary>
    public static SceneObject Label(string text = "", float size = Theme.LabelText) =>
        Fitted("Label").With(new Label { Text = text, Size = size, Ink = Theme.TextInk, InkColour = Theme.Ink, TakesTouches = false });

    /// <summary>Outlined lettering, translated.</summary>
    public static SceneObject Text(string term, float size = Theme.LabelText) => Label(size: size).Translating(term);

    public static SceneObject Title(string term, float size = Theme.TitleText) => Text(term, size).Tinted(Theme.Gold);

    /// <summary>Quiet lettering without an outline, for sentences on a dark plate; without a term, code fills it in.</summary>
    public static SceneObject Paragraph(string? term = null, float size = Theme.BodyText)
    {
        var paragraph = Fitted("Paragraph").With(new Label { Size = size, Colour = Theme.Pale, TakesTouches = false });
        return term is null ? paragraph : paragraph.Translating(term);
    }

    public static SceneObject TextField(string placeholderTerm, int limit = 0)
    {
        const float Width = 640, Height = 104, Indent = 32, CaretWidth = 4;
        var caret = Image(Sprite.White).Named("Caret").Tinted(Theme.Gold).Sized(CaretWidth, Theme.ButtonText).Anchored(Alignment.Left);
        var text = Line(Paragraph(size: Theme.LabelText)).Tinted(Colour.White).Holding(caret.Inactive()).As(out Label label);
        var placeholder = Line(Paragraph(placeholderTerm, Theme.LabelText)).Tinted(Theme.Steel.Bottom);
        label.Wraps = false;
        return Box("TextField").Sized(Width, Height).Backed(Plates.Well())
            .Holding(text, placeholder, Highlight(Theme.SmallRadius).As(out UiGroup ring)).With(new TextField
            {
                CharacterLimit = limit, Label = label, Placeholder = placeholder, CaretMark = caret.UiRect, Highlight = ring,
            });

        static SceneObject Line(SceneObject line) => line.Aligned(Alignment.Left).Stretched(Indent, Indent, 0, 0);
    }

    // The text is there before the first layout, which comes before any callback.
    static SceneObject Translating(this SceneObject label, string term)
    {
        label.Add<TranslatedText>().Term = term;
        return label.Named(term);
    }
}
