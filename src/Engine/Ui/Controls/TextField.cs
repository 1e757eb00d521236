using System.Globalization;

namespace Engine;

/// <summary>One line that the player types. Enter, Escape, a gamepad, a touch elsewhere or hiding it ends that; the text stays.</summary>
public sealed class TextField : Control
{
    /// <summary>Seconds that the caret is on, and then off.</summary>
    const float Blink = 0.5f;

    /// <summary>What ends the edit, also for who has come to it with a gamepad and finds no keyboard there.</summary>
    static readonly Key[] endings =
        [Key.Enter, Key.Escape, Key.PadSouth, Key.PadEast, Key.PadUp, Key.PadDown, Key.PadLeft, Key.PadRight];

    static TextField? editing;
    static bool tookTheKeys;

    /// <summary>0 for none.</summary>
    public int CharacterLimit;

    /// <summary>Shows the text, on one line.</summary>
    public Label? Label;

    /// <summary>Shown while the field is empty and not being edited.</summary>
    public SceneObject? Placeholder;

    /// <summary>A child of the label; it blinks where the next letter goes.</summary>
    public UiRect? CaretMark;

    [Authored] string text = "";
    float sinceTouched;

    public TextField() => Focusable = true;

    /// <summary>A field has the keyboard, or had it in this frame: letters, arrows and Escape mean nothing else.</summary>
    public static bool IsTyping => editing is not null || tookTheKeys;

    public Signal<string> EditEnded { get; } = new();

    public bool IsEditing => editing == this;

    public string Text { get => text; set => Write(Cut(value ?? "", CharacterLimit > 0 ? CharacterLimit : int.MaxValue), int.MaxValue); }

    /// <summary>How many characters lie before the caret.</summary>
    public int Caret { get; private set; }

    int Before => Caret == 0 ? 0 : StringInfo.ParseCombiningCharacters(text).Last(start => start < Caret);
    int After => Caret + StringInfo.GetNextTextElementLength(text, Caret);

    /// <summary>Takes the keyboard, with the caret at the end.</summary>
    public void Activate()
    {
        if (IsEditing || !Reacts) return;
        EndUnless(this);
        editing = this;
        MoveCaretToEnd();
    }

    public void EndEdit()
    {
        if (!IsEditing) return;
        editing = null;
        Show();
        EditEnded.Raise(text);
    }

    public void MoveCaretToEnd() => Write(text, text.Length);

    public override void OnClick(PointerEvent pointer) => Activate();

    internal static void EndUnless(Control? touched)
    {
        if (editing != touched) editing?.EndEdit();
    }

    internal static void BeginFrame() => tookTheKeys = false;

    internal override void Tick(float dt)
    {
        if (!IsEditing) return;
        tookTheKeys = true;
        sinceTouched += dt;
        Show();

        Insert(Input.Text);
        if (KeyRepeat.Strikes(Key.Backspace)) Write(text[..Before] + text[Caret..], Before);
        if (KeyRepeat.Strikes(Key.Delete)) Write(text[..Caret] + text[After..], Caret);
        if (KeyRepeat.Strikes(Key.Left)) Write(text, Before);
        if (KeyRepeat.Strikes(Key.Right)) Write(text, After);
        if (Input.WasPressed(Key.Home)) Write(text, 0);
        if (Input.WasPressed(Key.End)) MoveCaretToEnd();

        if (Array.Exists(endings, Input.WasPressed) || Input.LeftStick != Vector2.Zero || !Reacts) EndEdit();
    }

    protected override void OnCreated() => Show();

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        EndEdit();
    }

    // Never through the middle of a character that takes two places.
    static string Cut(string line, int length) =>
        line.Length <= length ? line : line[..(length > 0 && char.IsHighSurrogate(line[length - 1]) ? length - 1 : length)];

    void Insert(string typed)
    {
        if (typed.Length == 0) return;
        int room = CharacterLimit > 0 ? Math.Max(0, CharacterLimit - text.Length) : int.MaxValue;
        string taken = Cut(string.Concat(typed.Where(letter => !char.IsControl(letter))), room);
        Write(text.Insert(Caret, taken), Caret + taken.Length);
    }

    void Write(string line, int caret)
    {
        text = line;
        Caret = Math.Min(caret, line.Length);
        sinceTouched = 0;
        Show();
    }

    void Show()
    {
        Label?.Text = text;
        Placeholder?.Active = text.Length == 0 && !IsEditing;
        CaretMark?.Object.Active = IsEditing && sinceTouched % (2 * Blink) < Blink;
        if (IsEditing && Label is not null) CaretMark?.LocalPosition = CaretMark.LocalPosition with { X = Label.EdgeAfter(Caret) };
    }
}
