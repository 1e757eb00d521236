namespace Engine;

/// <summary>What a player may have in the hands.</summary>
public enum InputDevice { Mouse, Keyboard, Gamepad }
