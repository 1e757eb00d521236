namespace Engine;

/// <summary>
/// Lets a text count: "{0:a battle|# battles}". The forms stand from one to many, and "#" is the number. Russian has the third for 5 and
/// more, as in "{0:# бой|# боя|# боёв}"; a fourth, put first, is for exactly 1, where others say 21.
/// </summary>
sealed class Plural : IFormatProvider, ICustomFormatter
{
    static readonly Plural common = new(static (number, _) => number == 1 ? 0 : 1), russian = new(Russian);

    readonly Func<long, int, int> choose;

    Plural(Func<long, int, int> choose) => this.choose = choose;

    public static Plural Of(string language) => language == LanguageNames.Russian ? russian : common;

    public object? GetFormat(Type? formatType) => formatType == typeof(ICustomFormatter) ? this : null;

    public string Format(string? format, object? value, IFormatProvider? provider)
    {
        if (format?.Split('|') is not { Length: > 1 } forms || value is not (int or long))
            return value is IFormattable plain ? plain.ToString(format, null) : $"{value}";
        long number = Convert.ToInt64(value);
        return forms[Math.Clamp(choose(number, forms.Length), 0, forms.Length - 1)].Replace("#", $"{number}");
    }

    static int Russian(long number, int forms)
    {
        bool isMany = number % 100 is >= 11 and <= 14 || number % 10 is 0 or >= 5;
        if (isMany) return forms - 1;
        if (number % 10 > 1) return forms - 2;
        return number == 1 ? 0 : forms - 3;
    }
}
