namespace ActionKit;

/// <summary>Carries the events of a battle to whoever listens: at once, and in the order in which the listeners were added.</summary>
public static class LevelBus
{
    static readonly List<IChannel> channels = [];

    /// <summary>By the type of a script, what it hears.</summary>
    static readonly Dictionary<Type, IChannel[]> heard = [];

    interface IChannel
    {
        void Add(object listener);
        void Remove(object listener);
        void DropSince(long moment);
    }

    /// <summary>Rises with each listener added.</summary>
    internal static long Moment { get; private set; }

    /// <summary>A listener that is added meanwhile waits for the next event; one that throws is logged and stops no other.</summary>
    public static void Raise<T>(T e) => Channel<T>.Only.Raise(e);

    /// <summary>Adding twice keeps one.</summary>
    public static void Add<T>(IBusListener<T> listener) => Channel<T>.Only.Add(listener);

    public static void Remove<T>(IBusListener<T> listener) => Channel<T>.Only.Remove(listener);

    extension(Script script)
    {
        /// <summary>Hears every event for which it is an <see cref="IBusListener{T}"/>, until it is deactivated.</summary>
        public void ListenToBus()
        {
            if (!heard.TryGetValue(script.GetType(), out var channels)) heard[script.GetType()] = channels = ChannelsOf(script.GetType());
            foreach (var channel in channels) channel.Add(script);
            script.WhenDeactivated(() =>
            {
                foreach (var channel in channels) channel.Remove(script);
            });
        }
    }

    internal static void DropSince(long moment)
    {
        foreach (var channel in channels) channel.DropSince(moment);
    }

    static IChannel[] ChannelsOf(Type listener) =>
    [
        .. from type in listener.GetInterfaces()
        where type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IBusListener<>)
        select (IChannel)typeof(Channel<>).MakeGenericType(type.GenericTypeArguments).GetField(nameof(Channel<>.Only))!.GetValue(null)!,
    ];

    sealed class Channel<T> : IChannel
    {
        public static readonly Channel<T> Only = new();

        // A listener that leaves during a raise leaves a gap, so that the raise keeps its place.
        readonly List<(IBusListener<T>? Listener, long AddedAt)> entries = [];
        int raises;
        bool hasGaps;

        Channel() => channels.Add(this);

        public void Raise(T e)
        {
            raises++;
            for (int i = 0, count = entries.Count; i < count; i++)
                if (entries[i].Listener is { } listener)
                    Guard.Run(static call => call.listener.OnBusEvent(call.e), (listener, e), context: listener);
            raises--;
            CloseGaps();
        }

        public void Add(IBusListener<T> listener)
        {
            if (PlaceOf(listener) < 0) entries.Add((listener, Moment++));
        }

        public void Remove(IBusListener<T> listener)
        {
            if (PlaceOf(listener) is >= 0 and var place) Drop(place);
            CloseGaps();
        }

        void IChannel.Add(object listener) => Add((IBusListener<T>)listener);
        void IChannel.Remove(object listener) => Remove((IBusListener<T>)listener);

        public void DropSince(long moment)
        {
            for (int i = 0; i < entries.Count; i++)
                if (entries[i].AddedAt >= moment) Drop(i);
            CloseGaps();
        }

        int PlaceOf(IBusListener<T> listener)
        {
            for (int i = 0; i < entries.Count; i++)
                if (entries[i].Listener == listener) return i;
            return -1;
        }

        void Drop(int place) => (entries[place], hasGaps) = (default, true);

        void CloseGaps()
        {
            if (!hasGaps || raises > 0) return;
            entries.RemoveAll(static entry => entry.Listener is null);
            hasGaps = false;
        }
    }
}
