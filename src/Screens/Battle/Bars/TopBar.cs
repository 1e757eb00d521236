namespace Screens;

/// <summary>The upper edge of a battle: level and experience, the wave and its time, and the way to pause.</summary>
static class TopBar
{
    /// <summary>The side of the level's badge and of the pause button.</summary>
    public const float Tile = 96;

    /// <summary>How far below the top the middle of both lies.</summary>
    public const float Middle = 66;

    /// <summary>How far below the top the middle of the second line lies in a tall window: the wave, or a boss's health.</summary>
    public const float SecondLine = 132;

    /// <summary>A wide window has no height to spare: experience is a strip on its edge, and all else shares this one line.</summary>
    public const float OnlyLine = 92;

    /// <summary>Where that line goes on after the level's badge; its middle belongs to the banners.</summary>
    public const float BesideLevel = Middle + Tile / 2 + Theme.Gap;

    public const float PillHeight = 68;

    /// <param name="progress">Shows how the battle stands.</param>
    public static SceneObject Build(SceneObject progress) =>
        Ui.Box("TopBar").Stretched().Holding(LeveledXPBar.Build(), progress);

    public static SceneObject PauseButton() => Ui.IconButton("icons/pause", Theme.Slate, Tile)
        .ByShape((it, wide) => it.Pinned(Alignment.TopRight, -Middle, -(wide ? OnlyLine : Middle))).With(ButtonKeys.Pause())
        .Wire(self => self.Require<Button>().Clicked.AddFixed(() => GameManager.Instance?.RequestPause()));

    /// <summary>A row on a dark plate, through which the player can aim.</summary>
    /// <param name="left">From its end to the first thing in it.</param>
    public static SceneObject Pill(float left, float right, params SceneObject[] content) => Ui.Row(content)
        .High(PillHeight).Padded(new Padding(left, right, 0, 2))
        .With(new Image { Sprite = Plates.Rounded(PillHeight / 2), Colour = Theme.Ink.WithAlpha(0.55f), TakesTouches = false });
}
