namespace Game;

/// <summary>One thing that a timeline does to the camera, between two moments of battle time.</summary>
public sealed class ActionData
{
    public float Start;
    public float End;
    public CameraActionType Type;

    /// <summary>The <see cref="IConcreteActionData"/> of its <see cref="Type"/>.</summary>
    public string? DataJson;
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

/// <summary>Packs those settings into the text of a record, and unpacks them.</summary>
public static class ActionDataExtension
{
    public static string ToJsonAction(this IConcreteActionData data) => CompactJson.Write(data);

    public static IConcreteActionData ToAction(this ActionData action) => action.Type switch
    {
        CameraActionType.Zoom => CompactJson.Read<ZoomData>(action.DataJson) ?? new(),
        CameraActionType.InstantlyRotate => CompactJson.Read<InstantlyRotateData>(action.DataJson) ?? new(),
        _ => throw new ArgumentOutOfRangeException(nameof(action), action.Type, $"Expected a {nameof(CameraActionType)}."),
    };
}
