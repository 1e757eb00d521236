namespace Screens;

/// <summary>Something on the training ground that takes part in some of its lessons.</summary>
public interface IOnBoardingElement
{
    /// <summary>The names of those lessons.</summary>
    IReadOnlyList<string> OnBoardingStatesTargets { get; }

    void Initialize(OnBoardingContext context);
    void EnterState(OnBoardingState state);
    void ExitState(OnBoardingState state);
}

/// <summary>Gathers the elements of the training ground: those in the world, then those on the screen.</summary>
public sealed class OnBoardElementsContainer(SceneObject rooms, Canvas canvas) : Component
{
    /// <summary>Only those on active objects.</summary>
    public List<IOnBoardingElement> Elements
    {
        get
        {
            List<IOnBoardingElement> elements = [];
            rooms.AllInChildren(elements);
            canvas.Object.AllInChildren(elements);
            return elements;
        }
    }
}
