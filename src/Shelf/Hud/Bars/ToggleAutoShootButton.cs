/*
 * The button sits in a box that also carries this script, so hiding the button leaves the script
 * running and listening. Bind looks up the player's SwitchableAutoShoot and shows the button by
 * it, on activation and again when a level event reports SpawnComplete. A click toggles that
 * component, and the mark is read back from it in each frame instead of being set by the click.
 */
using ActionKit;
using Content;

namespace Game;

/// <summary>Switches the robot's automatic fire. The button is there only for a robot that allows it.</summary>
public sealed class ToggleAutoShootButton : Script, IBusListener<LevelEvent>
{
    /// <summary>Below this object.</summary>
    Button button = null!;

    /// <summary>Shown while the robot fires by itself.</summary>
    SceneObject mark = null!;

    SwitchableAutoShoot? autoShoot;

    public static SceneObject Build()
    {
        const float Side = TopBar.Tile, Middle = TopBar.Middle;
        var toggle = new ToggleAutoShootButton();
        return Ui.Box("AutoShoot").Sized(Side).Pinned(Alignment.TopRight, -Middle, -Middle - 2.6f * Side)
            .Holding(Ui.IconButton("icons/target", Theme.Slate, Side).As(out toggle.button)
                .Holding(Ui.Icon("icons/check", 56).Pinned(Alignment.BottomRight, -12, 16).As(out toggle.mark)))
            .With(toggle);
    }

    public void OnBusEvent(LevelEvent e)
    {
        if (e.Kind == LevelEventKind.SpawnComplete) Bind();
    }

    protected override void OnCreated() => button.Clicked.AddFixed(() => autoShoot?.ToggleAutoShoot());

    protected override void OnActivated()
    {
        this.ListenToBus();
        Bind();
    }

    protected override void OnFrame(float dt) => mark.Active = autoShoot is { AutoShootEnabled: true };

    void Bind()
    {
        // Null without a player or for a robot that lacks the component; the button is then hidden
        // and a click does nothing.
        autoShoot = LevelManager.Player?.Get<SwitchableAutoShoot>();
        button.Object.Active = autoShoot is { AllowedToChange: true };
    }
}
