namespace Game;

/// <summary>Finds, shows and hides the controls on the screen.</summary>
public sealed class ControlsManager : Script
{
    /// <summary>Of several of one type the first counts.</summary>
    public ControlsObject[] ControlsObjects = [];

    /// <summary>The stick of the control of that type, in the battle that stands now.</summary>
    public static TouchJoystick? FindStick(PlayerControlsType type) =>
        Objects.First<ControlsManager>()?.GetControlByType(type)?.Get<TouchJoystick>();

    public SceneObject? GetControlByType(PlayerControlsType type) =>
        Array.Find(ControlsObjects, control => control.ControlsType == type)?.ControlReference.Live();

    public void SetControlActiveByType(PlayerControlsType type, bool active) => GetControlByType(type)?.Active = active;
}

public enum PlayerControlsType { Movement = 1, Shooting = 2, UseSkill = 3 }

/// <summary>A control and what it is for.</summary>
public sealed record ControlsObject(PlayerControlsType ControlsType, SceneObject ControlReference);

/// <summary>Says on a control what it is for.</summary>
public class PlayerControls : Component
{
    public PlayerControlsType ControlsType;
}
