namespace Screens;

/// <summary>
/// On the lower edge: the skill's button, and beside it the timers of the cards. A wide window has them in its right corner.
/// </summary>
static class SkillHud
{
    /// <summary>The side of a skill's button.</summary>
    public const float ButtonSize = 176;

    /// <summary>How far above the edge a skill's button has its middle.</summary>
    public const float Middle = 108;

    /// <summary>How much of the window the skills take.</summary>
    public const float Height = Middle + ButtonSize / 2;

    /// <summary>The keys that <see cref="SkillKeys"/> gives each slot.</summary>
    static readonly (Key Key, string Pad)[] Slots = [(Key.Q, "LT"), (Key.E, "LB"), (Key.R, "RB")];

    public static SceneObject Build(out DraggableButton firstSkill)
    {
        SceneObject[] buttons = [.. Enumerable.Range(0, Slots.Length).Select(slot => DraggableButton.Build(slot, Slots[slot]))];
        firstSkill = buttons[0].Require<DraggableButton>();
        var row = Ui.Row(buttons).Holding(AbilitiesCooldownContainer.Build()).Named("Skills").ByShape(Lay);
        BattleSetup.Place(new ButtonManager { DraggableButtons = [.. buttons.Select(button => button.Require<DraggableButton>())] });
        return BlockedByPause(row);
    }

    /// <summary>A dark plate that a clock's hand wipes away.</summary>
    public static SceneObject Shade(float size, float radius, float darkness)
    {
        var shade = Ui.Image(Plates.Rounded(radius)).Named("Shade").Tinted(Theme.Ink.WithAlpha(darkness)).Sized(size).As(out Image disc);
        (disc.FillMethod, disc.FillReversed) = (FillMethod.Round, true);
        return shade.With(new ProgressBar { Fill = disc });
    }

    static SceneObject BlockedByPause(SceneObject row)
    {
        row.With(new UiGroup()).As(out UiGroup group).Holding(
            Ui.Image(Sprite.White).Named("Blocker").Tinted(Colour.White.WithAlpha(0)).Stretched().As(out Image blocker));
        blocker.TakesTouches = true;
        var disabler = row.Add(new ShootButtonDisabler { Group = group, TouchBlocker = blocker.Object });
        BattleSetup.Place(new TopDownEventListener { EventKind = LevelEventKind.Pause })
            .LevelEventHeard.AddFixed(() => disabler.SetBlocker(true));
        return row;
    }

    /// <summary>The timers grow away from the button, which never moves.</summary>
    static void Lay(SceneObject row, bool wide)
    {
        var timers = row.Find("Cooldowns")!.Scaled(wide ? 1 : 0.78f);
        timers.ChildIndex = wide ? 0 : int.MaxValue;
        if (wide) row.Pinned(Alignment.BottomRight, x: -Theme.Margin, y: Middle);
        else row.Pinned(Alignment.Bottom, x: -ButtonSize / 2, y: Middle);
        row.UiRect.Pivot = timers.UiRect.Pivot = (wide ? Alignment.Right : Alignment.Left).Anchor;
    }
}
