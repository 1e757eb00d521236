namespace Game;

/// <summary>
/// Shows the whole of the room that the robot is in, or as much as fits into the window, and follows it through the corridors.
/// </summary>
public sealed class RoomCamera : Script
{
    /// <summary>The shares of the picture that may lie beyond a room: its walls, and what the displays cover.</summary>
    const float Sides = 0.03f, Top = 0.13f, Bottom = 0.08f;

    /// <summary>The camera's lag as it leaves one room for the next, and the seconds in which it comes down to the usual.</summary>
    const float TravelLag = 0.55f, TravelSeconds = 1.4f;

    public VirtualCamera Camera = null!;
    public RoomWatch Watch = null!;

    float usualLag, travelled;

    protected override void OnStarted() => (usualLag, travelled) = (Camera.Lag, TravelSeconds);
    protected override void OnActivated() => Listen(Watch.Entered, Show);

    protected override void OnFrame(float dt)
    {
        travelled += dt;
        Camera.Lag = Maths.Lerp(TravelLag, usualLag, travelled / TravelSeconds);
    }

    void Show(RoomOutline entered)
    {
        var confiner = Camera.Require<Confiner>();

        // The first room is there when the picture is.
        if (confiner.Area is null && confiner.Sides == 0) Camera.Snap();
        else travelled = 0;
        confiner.Sides = Sides;
        confiner.Top = Top;
        confiner.Bottom = Bottom;
        confiner.Area = entered.Get<Room>() is null ? null : entered.Bounds;
    }
}
