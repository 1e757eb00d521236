namespace Game;

/// <summary>The registrants of one phase, called from the newest to the oldest.</summary>
sealed class UpdatePass<T>(Action<T, float> call) where T : class
{
    readonly List<int> ids = [];
    readonly List<T> registrants = [];

    /// <summary>During a run: how many at the front of the list are still to be called.</summary>
    int waiting;

    public void Add(object candidate, int id)
    {
        if (candidate is not T registrant) return;
        ids.Add(id);
        registrants.Add(registrant);
    }

    public bool Remove(object candidate, int id)
    {
        int index = candidate is T ? ids.IndexOf(id) : -1;
        // Identifiers are reused: one that is handed in a second time may be somebody else's by now.
        if (index < 0 || !ReferenceEquals(registrants[index], candidate)) return false;

        ids.RemoveAt(index);
        registrants.RemoveAt(index);
        if (index < waiting) waiting--;
        return true;
    }

    public void Run(float seconds)
    {
        for (waiting = registrants.Count; waiting > 0;)
        {
            var registrant = registrants[--waiting];
            try
            {
                call(registrant, seconds);
            }
            catch (Exception error)
            {
                Log.Exception(error, registrant);
            }
        }
    }
}
