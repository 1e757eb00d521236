using ActionKit;

namespace Game;

/// <summary>One way of moving a character, chosen by its template and held by its <see cref="CharacterControllerWrapper"/>.</summary>
public interface ICharacterController : ICharacterBody
{
    /// <summary>Degrees.</summary>
    float SlopeLimit { get; }

    Bounds Bounds { get; }
    float SkinWidth { get; }
    float StepOffset { get; }
}
