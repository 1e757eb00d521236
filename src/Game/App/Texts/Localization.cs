namespace Game;

/// <summary>The languages, spelt as in <see cref="LanguageNames"/>.</summary>
public enum Localization
{
    English = 0, Russian = 1, Germain = 2, Portuguese = 3, Spain = 4, France = 5, Italian = 6, Polish = 7, Korean = 8, Japan = 9,
    Chinese = 10, Hindi = 11, Indonesian = 12, Turkish = 13,
}
