using System.Globalization;

namespace Screens;

/// <summary>A cheat that works with a typed number. Text that is no whole number of 32 bits makes it do nothing.</summary>
public abstract class NumberCheat : Script
{
    TextField field = null!;

    protected virtual string FirstText => "0";

    protected override void OnCreated() => field.Text = FirstText;

    protected SceneObject Number(string section) => CheatScreenPopup.Field(section, "cheats.number").As(out field);

    protected void WithNumber(Action<int> use)
    {
        if (int.TryParse(field.Text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number)) use(number);
    }
}
