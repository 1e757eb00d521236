namespace ActionKit;

/// <summary>Once added to the <see cref="LevelBus"/>, hears every event of that type.</summary>
public interface IBusListener<T>
{
    void OnBusEvent(T e);
}
