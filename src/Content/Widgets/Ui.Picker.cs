namespace Content;

// The choice among a few texts.
public static partial class Ui
{
    /// <summary>An <see cref="OptionPicker"/> as wide as its column. Its arrows are named "NAME.back" and "NAME.forward".</summary>
    public static SceneObject Picker(string name)
    {
        const float ArrowSize = 96;
        var picker = new OptionPicker();
        return Row(Arrow("back", -1), Label().Filling().Flexible().As(out picker.Caption), Arrow("forward", 1)).Filling().With(picker);

        SceneObject Arrow(string way, int step) =>
            IconButton($"icons/{way}", Theme.Blue, ArrowSize).Named($"{name}.{way}").Calls<OptionPicker>(it => it.Step(step));
    }
}
