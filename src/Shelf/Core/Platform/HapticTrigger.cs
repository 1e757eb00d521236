namespace Game;

/// <summary>Lets a widget's event play a vibration.</summary>
public sealed class HapticTrigger : Script
{
    public HapticPreset Type;

    public void Trigger() => Haptics.Play(Type);
}
