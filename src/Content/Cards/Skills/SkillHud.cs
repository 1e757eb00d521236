/*
 * Builds the battle's skill buttons and card timers and hands them to the components that run
 * them. Add makes one button for each entry of Slots and an empty row for the timers, puts both on
 * one canvas, and places a ButtonManager with the buttons and an AbilitiesCooldownContainer with
 * the row. The buttons exist from the start, while the container gets only a template for its
 * timers and the row to hold them. Buttons and timers use the same round shade as their progress
 * bar.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>The skills' buttons round the aiming stick, and the timers of the cards above the walking stick.</summary>
static class SkillHud
{
    const float ButtonSize = 220, TimerSize = 92;

    /// <summary>From the lower right corner, with the keys that <see cref="SkillKeys"/> gives each slot.</summary>
    static readonly (float X, float Y, string Key, string Pad)[] Slots =
        [(-70, 390, "Q", "LT"), (-320, 320, "E", "LB"), (-350, 80, "R", "RB")];

    static readonly Template TimerTemplate = new(Timer);

    public static void Add(BattleStage stage)
    {
        // The array keeps the order of Slots, so the manager's first button is the one with slot 0
        // and key Q.
        SceneObject[] buttons = [.. Enumerable.Range(0, Slots.Length).Select(Button)];
        var timers = Ui.Row(gap: 8).Named("Cooldowns").Anchored(Alignment.BottomLeft, x: 40, y: 410);
        stage.Hud.Elements.Add(Ui.Canvas("Skills", order: -1, navigable: false).Holding(timers).Holding(buttons));
        BattleStage.Place(new ButtonManager { DraggableButtons = [.. buttons.Select(button => button.Require<DraggableButton>())] });
        BattleStage.Place(new AbilitiesCooldownContainer
        {
            CardsConfig = Assets.Load<CardAbilityConfig>(GameTables.Cards), ViewTemplate = TimerTemplate, ViewsRoot = timers.Transform,
        });
    }

    static SceneObject Button(int slot)
    {
        const float Range = 110, CapSize = 72;
        var (x, y, key, pad) = Slots[slot];
        // The out variables filled here are the very parts that DraggableButton is given at the
        // end, so the knob has to be put together first.
        var knob = Ui.Icon("skills/frame", ButtonSize).Named("Knob").As(out Image frame).Holding(
            Ui.Icon(size: ButtonSize * 0.6f).As(out Image icon),
            Shade(ButtonSize * 0.82f).As(out ProgressBar shade),
            Ui.Label(size: Theme.TitleText).As(out Label seconds));
        var cap = Ui.Image(Plates.Tile(Theme.Slate, radius: 18)).Named("Key").Sized(CapSize).Pinned(Alignment.BottomRight, x: -26, y: 26)
            .Holding(Ui.Label(key, Theme.BodyText).Pinned(Alignment.Centre, y: 2).With(new KeyHint { Board = key, Pad = pad }));
        // Its radius is the stick's range and a key cap's width more, 110 + 72 = 182, which makes
        // the side 364.
        var reach = Ui.Image(Plates.Rounded(Range + CapSize)).Tinted(Theme.Ink.WithAlpha(0.3f)).Sized(2 * (Range + CapSize));
        var keys = new SkillKeys { Slot = slot, Reach = RobotSkills.Reach };
        var stick = new TouchJoystick { Knob = knob.UiRect, Range = Range, Keys = keys };

        // Starts inactive, so a slot shows nothing until its button is activated.
        var button = Ui.Box($"Skill{slot + 1}").Sized(ButtonSize).Anchored(Alignment.BottomRight, x, y).Inactive()
            .Holding(reach, knob, cap).With(stick);
        // Comes after the box is complete, because Playing hangs the feedback on the button
        // itself. The punch is aimed at the knob, so the reach behind it is left alone.
        return button.With(new DraggableButton
        {
            Joystick = stick, KnobImage = frame, SkillImage = icon, Background = reach.Require<Image>(),
            ProgressBar = shade, ProgressText = seconds,
            ChargedFeedback = button.Playing(
                new PunchFeedback(knob.Transform) { Amount = new(0.3f), Seconds = 0.45f },
                new SoundFeedback("sounds/skill-ready")),
        });
    }

    static SceneObject Timer() => Ui.Image(Plates.Face(Theme.Steel, TimerSize / 2, glossy: false)).Named("Cooldown").Sized(TimerSize)
        .Holding(
            Ui.Icon(size: TimerSize * 0.76f).As(out Image icon),
            Shade(TimerSize - Theme.Border, darkness: 0.4f).As(out ProgressBar shade),
            Ui.Label(size: Theme.SmallText).Pinned(Alignment.BottomRight, x: -14, y: 14).As(out Label seconds))
        .With(new AbilityCooldownView { Icon = icon, ProgressBar = shade, ProgressText = seconds });

    /// <summary>A dark disc that a clock's hand wipes away.</summary>
    static SceneObject Shade(float size, float darkness = 0.6f)
    {
        // Half the size as corner radius turns the plate into a disc, and the round fill set on it
        // below is what makes the bar run like a clock.
        var shade = Ui.Image(Plates.Rounded(size / 2)).Named("Shade").Tinted(Theme.Ink.WithAlpha(darkness)).Sized(size).As(out Image disc);
        (disc.FillMethod, disc.FillReversed) = (FillMethod.Round, true);
        return shade.With(new ProgressBar { Fill = disc });
    }
}
