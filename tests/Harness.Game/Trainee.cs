using ActionKit;
using Content;
using Game;

namespace Harness;

/// <summary>A newcomer on the training ground who does what each lesson asks, with one device alone.</summary>
public sealed class Trainee(Hands hands, InputDevice device)
{
    /// <summary>How far the way may stray from a key's before it is pressed.</summary>
    const float KeyLean = 0.4f;

    const float ShootingDistance = 4;

    /// <summary>The lesson of now; none before the first and after the last.</summary>
    public string? Lesson { get; private set; }

    /// <summary>Seen on the screen, since whoever attends late has not heard of the lesson.</summary>
    static bool IsSkillAsked => Objects.All<JoyStickOnBoarding>()
        .Exists(lesson => lesson is { PlayerControlsType: PlayerControlsType.UseSkill, TipView.IsRunning: true });

    /// <summary>Listens to the lessons of the ground that stands now.</summary>
    public void Attend() => Objects.First<OnBoardingContext>(inactiveToo: true)!.OnBoardingStateChanged.Add(state => Lesson = state.Name);

    /// <summary>Sets the hands for the next frame.</summary>
    public void PrepareFrame()
    {
        if (LevelManager.Player is not { } robot || Clock.Scale == 0) return;
        if (IsSkillAsked) UseSkill();
        else Walk((Goal(robot) - robot.Transform.Position).Flat);
    }

    public void LetGo() => hands.State = new() { Pointer = hands.State.Pointer };

    static Vector3 Goal(Character robot)
    {
        if (Objects.Named("Springboard") is { } exit) return exit.Transform.Position;
        // Not onto a dummy: there its hide would be behind the muzzles.
        var dummy = Objects.All<Character>()
            .FindAll(other => GameLayers.Enemies.Has(other.Object.Layer) && other.Health is { IsDead: false })
            .MinBy(other => Vector3.Distance(other.Transform.Position, robot.Transform.Position));
        if (dummy is null) return robot.Transform.Position;
        var way = robot.Transform.Position - dummy.Transform.Position;
        return dummy.Transform.Position + way.Limited(ShootingDistance);
    }

    void Walk(Vector3 way)
    {
        var direction = way.Length() < 0.3f ? default : way.Normalized.XZ;
        switch (device)
        {
            case InputDevice.Gamepad:
                hands.State.LeftStick = direction;
                break;
            case InputDevice.Keyboard:
                (hands.State[Key.A], hands.State[Key.D]) = (direction.X < -KeyLean, direction.X > KeyLean);
                (hands.State[Key.S], hands.State[Key.W]) = (direction.Y < -KeyLean, direction.Y > KeyLean);
                break;
            default:
                var stick = InputManager.Instance!.MovementStick!;
                float reach = stick.Range * stick.UiRect.Canvas!.Scale;
                if (hands.State[Key.MouseLeft]) hands.State.Pointer = stick.TouchPoint + direction * reach;
                else hands.State.Pointer = stick.TouchPoint;
                hands.Hold(Key.MouseLeft);
                break;
        }
    }

    void UseSkill()
    {
        var key = device switch { InputDevice.Gamepad => Key.PadLeftTrigger, InputDevice.Keyboard => Key.Q, _ => Key.MouseLeft };
        bool wasDown = hands.State[key];
        LetGo();
        if (device == InputDevice.Mouse) hands.State.Pointer = Objects.First<DraggableButton>()!.Joystick.TouchPoint;
        hands.State[key] = !wasDown;
    }
}
