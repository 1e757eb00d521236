namespace Game;

/// <summary>Asks for a manager without needing it.</summary>
public static class ManagerSearch
{
    extension(ServiceLocator)
    {
        /// <summary>Also true for one that was destroyed and not removed.</summary>
        public static bool HasManager<T>() where T : Component => ServiceLocator.Registered.ContainsKey(typeof(T));
    }
}
