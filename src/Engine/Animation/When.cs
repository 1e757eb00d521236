namespace Engine;

/// <summary>A question about one parameter of an animator. A bare name asks whether that flag is true.</summary>
public sealed class When
{
    When(string parameter, Predicate<float> test, bool isTrigger = false) => (Parameter, Test, IsTrigger) = (parameter, test, isTrigger);

    internal string Parameter { get; }
    internal Predicate<float> Test { get; }
    internal bool IsTrigger { get; }

    public static implicit operator When(string flag) => new(flag, value => value != 0);

    public static When Not(string flag) => Is(flag, 0);
    public static When Is(string parameter, int number) => new(parameter, value => value == number);

    /// <summary>The trigger stays set until a transition has used it.</summary>
    public static When Triggered(string trigger) => new(trigger, value => value != 0, isTrigger: true);
}
