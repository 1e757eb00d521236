namespace ActionKit;

/// <summary>A component on the root of a pooled object that must forget its last life before a spawner sets up the next.</summary>
public interface IReusable
{
    /// <summary>Each time the pool hands the object out, the first time too. The object is inactive and may never have woken.</summary>
    void OnTaken();
}
