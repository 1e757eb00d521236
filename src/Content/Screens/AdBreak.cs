using Game;

namespace Content;

/// <summary>What is shown in place of a rewarded advertisement.</summary>
public static class AdBreak
{
    public const string Address = "screens/ad-break";

    public static SceneObject Build() => Objects.New(nameof(AdBreak)).With(new AdBreakView());
}
