namespace Screens;

/// <summary>On the lower edge: the skill's button, and beside it the timers of the cards. A wide window has them in its right corner.</summary>
static class SkillHud
{
    /// <summary>The side of a skill's button; how far above the edge its middle lies; and how much of the window it all takes.</summary>
    public const float ButtonSize = 176, Middle = 108, Height = Middle + ButtonSize / 2;

    const float TimerSize = 100;

    /// <summary>The keys that <see cref="SkillKeys"/> gives each slot.</summary>
    static readonly (string Key, string Pad)[] Slots = [("Q", "LT"), ("E", "LB"), ("R", "RB")];

    static readonly Template TimerTemplate = new(Timer);

    public static SceneObject Build(out DraggableButton firstSkill)
    {
        SceneObject[] buttons = [.. Enumerable.Range(0, Slots.Length).Select(Button)];
        firstSkill = buttons[0].Require<DraggableButton>();
        var timers = Ui.Row(gap: 6).Named("Cooldowns");
        var row = Ui.Row(buttons).Holding(timers).Named("Skills").ByShape(Lay);
        BattleStage.Place(new ButtonManager { DraggableButtons = [.. buttons.Select(button => button.Require<DraggableButton>())] });
        BattleStage.Place(new AbilitiesCooldownContainer
        {
            CardsConfig = Assets.Load<CardAbilityConfig>(GameTables.Cards), ViewTemplate = TimerTemplate, ViewsRoot = timers.Transform,
            PlateOf = Badge,
        });
        return BlockedByPause(row);
    }

    static SceneObject BlockedByPause(SceneObject row)
    {
        row.With(new UiGroup()).As(out UiGroup group).Holding(
            Ui.Image(Sprite.White).Named("Blocker").Tinted(Colour.White.WithAlpha(0)).Stretched().As(out Image blocker));
        blocker.TakesTouches = true;
        var disabler = row.Add(new ShootButtonDisabler { Group = group, TouchBlocker = blocker.Object });
        BattleStage.Place(new TopDownEventListener { EventKind = LevelEventKind.Pause })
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

    static SceneObject Button(int slot)
    {
        const float Range = 96, ReachRadius = 160, Window = ButtonSize * 0.82f;
        var (key, pad) = Slots[slot];
        var knob = Ui.Icon("skills/frame", ButtonSize).Named("Knob").As(out Image frame).Holding(
            Ui.Icon(size: ButtonSize * 0.6f).As(out Image icon),
            Ui.Image(Plates.Rounded(Window / 2)).Named("Veil").Tinted(Theme.Ink.WithAlpha(0.62f)).Sized(Window).As(out var veil),
            Shade(Window, radius: Window / 2, darkness: 0.7f).As(out ProgressBar shade),
            Ui.Label(size: Theme.TitleText).As(out Label seconds),
            Keycaps.Letter(key).Pinned(Alignment.BottomRight, x: -18, y: 22).Having(out Label letter));
        letter.Object.With(new KeyHint { Board = key, Pad = pad });
        var reach = Ui.Image(Plates.Rounded(ReachRadius)).Tinted(Theme.Ink.WithAlpha(0.3f)).Sized(2 * ReachRadius);
        var keys = new SkillKeys { Slot = slot, Reach = RobotSkills.Reach };
        var stick = new TouchJoystick { Knob = knob.UiRect, Range = Range, Keys = keys };

        var button = Ui.Box($"Skill{slot + 1}").Sized(ButtonSize).Inactive().Holding(reach, knob).With(stick)
            .With(new JoystickControls { ControlsType = PlayerControlsType.UseSkill, Joystick = stick });
        return button.With(new DraggableButton
        {
            Joystick = stick, KnobImage = frame, SkillImage = icon, Background = reach.Require<Image>(),
            ProgressBar = shade, ProgressText = seconds, Veil = veil,
            ChargedFeedback = button.Playing(
                new PunchFeedback(knob.Transform) { Amount = new(0.3f), Seconds = 0.45f },
                new SoundFeedback("sounds/skill-ready")),
            RefusedFeedback = button.Playing(
                new PunchFeedback(knob.Transform) { Amount = new(-0.2f), Seconds = 0.3f, Swings = 3 },
                new SoundFeedback("sounds/denied") { Volume = 0.5f }),
        });
    }

    /// <summary>Round, as a clock is: the square tiles of the pause show levels.</summary>
    static SceneObject Timer() => Ui.Image().Named("Cooldown").Sized(TimerSize).As(out Image plate)
        .Holding(
            Ui.Icon(size: TimerSize * 0.68f).As(out Image icon),
            Shade(TimerSize - Theme.Border, radius: (TimerSize - Theme.Border) / 2, darkness: 0.45f).As(out ProgressBar shade),
            Ui.Row(gap: 0,
                    Ui.Label(size: Theme.SmallText + 2).Tinted(Theme.Sky).As(out Label seconds),
                    Ui.Text("hud.seconds", Theme.SmallText + 2).Tinted(Theme.Sky))
                .Pinned(Alignment.Bottom, y: -2))
        .With(new AbilityCooldownView { Icon = icon, ProgressBar = shade, ProgressText = seconds, Plate = plate });

    /// <summary>In the colour that the weapon has in the fight; golden once it has evolved.</summary>
    static Sprite Badge(Card card)
    {
        var plain = card.MetaData.Type == CardType.Supply ? HeldCards.Supply : HeldCards.Weapon;
        return Plates.Tile(card.IsEvolution ? HeldCards.Evolution : WeaponStyle.OfCard(card.Id)?.Badge ?? plain, TimerSize / 2);
    }

    /// <summary>A dark plate that a clock's hand wipes away.</summary>
    static SceneObject Shade(float size, float radius, float darkness)
    {
        var shade = Ui.Image(Plates.Rounded(radius)).Named("Shade").Tinted(Theme.Ink.WithAlpha(darkness)).Sized(size).As(out Image disc);
        (disc.FillMethod, disc.FillReversed) = (FillMethod.Round, true);
        return shade.With(new ProgressBar { Fill = disc });
    }
}
