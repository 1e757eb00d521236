/*
 * Turns an arrow around a skull by rotating the whole box and turning the face back by the same
 * angle.
 */
namespace Screens;

/// <summary>An arrow around a picture that stays upright.</summary>
public sealed class Pointer : Component
{
    UiRect? face;

    public static SceneObject Build() => Ui.Box("Pointer").Sized(190).Holding(
            Ui.Icon("icons/play", 72).Tinted(Theme.Bad).Pinned(Alignment.Right, x: -28),
            Ui.Image(Plates.Face(Theme.Red, 54)).Sized(108).Holding(Ui.Icon("icons/skull", 80)).As(out var face))
        .With(new Pointer { face = face.UiRect });

    public void Rotate(float angle)
    {
        // At 90 degrees the arrow moves from right to top, while the face's -90 cancels the turn.
        Transform.LocalRotation = Quaternion.Around(Vector3.UnitZ, angle);
        face?.LocalRotation = Quaternion.Around(Vector3.UnitZ, -angle);
    }
}
