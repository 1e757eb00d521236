using System.Globalization;

namespace Screens;

/// <summary>A cheat that works with a typed number. Text that is no whole number of 32 bits makes it do nothing.</summary>
public abstract class NumberCheat : Script
{
    public TextField Field = null!;

    protected virtual string FirstText => "0";

    protected override void OnCreated() => Field.Text = FirstText;

    protected void WithNumber(Action<int> use)
    {
        if (int.TryParse(Field.Text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number)) use(number);
    }
}
