/*
 * Sets up the garage with the robot on a turntable, a camera and a fixed view; the turntable gets
 * no drag area and no scene manager is added.
 */
using Game;

namespace Content;

/// <summary>Rocky on his stage.</summary>
static class ShowroomScene
{
    public static void Build()
    {
        GaragePlace.Build();
        Objects.New("Turntable").Turned(0, 204, 0).Holding(RockyModel.Build().Scaled(1.15f)).With(new Turntable());
        Objects.New("Camera").With(new Camera()).With(new AudioListener());
        Objects.New("View").At(0, 3.9f, -12).Turned(12.5f, 0, 0).With(new VirtualCamera { FieldOfView = 42, WideZoom = 1.15f });
    }
}
