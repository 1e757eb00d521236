/*
 * Drives a text field through simulated keys, typing and touches. The constructor shows a field
 * that holds "Bo" with a limit of 8 and presses it, so every test starts in an open edit with the
 * caret behind the text. EditEnded goes into Heard, which shows how often an edit ended and with
 * what text.
 */
namespace Engine.Tests;

public class TextFieldTests : UiTest
{
    readonly TextField field = new() { CharacterLimit = 8, Text = "Bo" };

    public TextFieldTests()
    {
        Show(() => Box("Name", 600, 100).With(field).Holding(
            Stretched("Text").With(new Label { Alignment = Alignment.Left }).As(out field.Label)
                .Holding(Box("Caret", 4, 60).As(out field.CaretMark)),
            Box("Hint").As(out field.Placeholder)));
        field.EditEnded.Add(text => Heard.Add($"ended {text}"));
        Press("Name");
    }

    [Fact]
    public void Typing_goes_in_at_the_caret_up_to_the_limit()
    {
        Assert.Equal(-300 + field.Label!.PreferredWidth, field.CaretMark!.LocalPosition.X, 1f);
        Hands.Tap(Key.Home);
        Assert.Equal(-300, field.CaretMark.LocalPosition.X, 0.01f);

        // At Home the limit leaves room for six characters: the tab is dropped, "Робо-и" goes in
        // before "Bo", and the rest is refused. Backspace takes the "и", Right passes the "B",
        // Delete takes the "o".
        Type("Ро\tбо-и ещё");
        Hands.Tap(Key.Backspace);
        Hands.Tap(Key.Right);
        Hands.Tap(Key.Delete);

        Assert.Equal("Робо-B", field.Label.Text);
    }

    [Fact]
    public void No_character_is_cut_in_half_and_a_held_key_repeats()
    {
        // The limit counts UTF-16 units: "Bolt" is 4, the robot 2 and "x" 1, so a second robot
        // would make 9 and is refused whole.
        Type("lt🤖x🤖");
        Assert.Equal("Bolt🤖x", field.Text);
        Hands.Tap(Key.Backspace);
        Hands.Tap(Key.Backspace);
        Assert.Equal("Bolt", field.Text);

        // One second of holding must remove all four letters, because the placeholder shows again
        // only for an empty field.
        Hands.Hold(Key.Backspace);
        Play(1);
        field.EndEdit();
        Assert.True(field.Placeholder!.Active);
    }

    [Theory]
    [InlineData("Enter")]
    [InlineData("Escape")]
    [InlineData("PadEast")]
    [InlineData("touch elsewhere")]
    [InlineData("hidden")]
    public void The_edit_ends_once_and_keeps_the_text(string how)
    {
        // "hidden" has to be asked first; of the rest, whatever parses as a Key is tapped and
        // anything else becomes a touch outside the field.
        Type("lt");
        if (how == "hidden") field.Object.Active = false;
        else if (Enum.TryParse(how, out Key key)) Hands.Tap(key);
        else ClickAt(new(5, 5));
        // The extra frame gives a second, wrong report of the end the time to turn up in Heard.
        Step();

        Hear("ended Bolt");
        Assert.False(TextField.IsTyping || field.CaretMark!.Object.Active);
    }
}
