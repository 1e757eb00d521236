namespace Game;

/// <summary>One thing that a timeline does to the camera, between two moments of battle time.</summary>
public sealed class ActionData
{
    public float Start;
    public float End;
    public CameraActionType Type;

    /// <summary>Only of a published timeline: its <see cref="Action"/>, as text.</summary>
    public string? DataJson;

    /// <summary>The settings of its <see cref="Type"/>.</summary>
    public IConcreteActionData Action { get => field ??= Read(); init; }

    IConcreteActionData Read() => Type switch
    {
        CameraActionType.Zoom => CompactJson.Read<ZoomData>(DataJson) ?? new(),
        CameraActionType.InstantlyRotate => CompactJson.Read<InstantlyRotateData>(DataJson) ?? new(),
        _ => throw new ArgumentOutOfRangeException(nameof(Type), Type, $"Expected a {nameof(CameraActionType)}."),
    };
}

public enum CameraActionType { Zoom = 0, InstantlyRotate = 1 }

/// <summary>The settings of one kind of camera action.</summary>
public interface IConcreteActionData
{
    CameraActionType Type { get; }
}

public sealed class ZoomData : IConcreteActionData
{
    /// <summary>The field of view to reach, in degrees.</summary>
    public float EndFovValue;

    public CameraActionType Type => CameraActionType.Zoom;
}

public sealed class InstantlyRotateData : IConcreteActionData
{
    /// <summary>The heading, in degrees.</summary>
    public float EndAngle;

    public CameraActionType Type => CameraActionType.InstantlyRotate;
}
