namespace ActionKit;

public partial class Weapon
{
    /// <summary>Without it, or with a size of 0, the weapon never runs dry.</summary>
    public bool UsesMagazine;

    /// <summary>Shots between two reloads.</summary>
    public int MagazineSize;

    /// <summary>Seconds.</summary>
    public float ReloadTime = 1;

    /// <summary>Reloads when empty without being told to.</summary>
    [Dormant] public bool AutoReload;

    /// <summary>Played when a reload begins.</summary>
    public FeedbackPlayer? ReloadFeedback;

    int? loaded;
    bool reloadAsked;

    public Signal MagazineChanged { get; } = new();

    /// <summary>Each frame of a reload, with the seconds that remain and the seconds it takes.</summary>
    public Signal<(float Remaining, float Total)> ReloadProgress { get; } = new();

    /// <summary>A weapon begins with a full magazine. Rounds that have no room in a smaller one are back with a larger.</summary>
    public int Loaded
    {
        get => Math.Min(loaded ?? MagazineSize, MagazineSize);
        set
        {
            loaded = value;
            MagazineChanged.Raise();
        }
    }

    public bool IsReloading => State is WeaponState.ReloadStart or WeaponState.Reload;

    bool HasMagazine => UsesMagazine && MagazineSize > 0;
    bool IsEmpty => HasMagazine && Loaded <= 0;
    bool CanReload => HasMagazine && Loaded < MagazineSize && !IsReloading;

    /// <summary>Begins once the running use is over. A full weapon, or one without a magazine, ignores it.</summary>
    public void Reload() => reloadAsked |= CanReload;

    /// <param name="refill">Fills it at once, unless a reload is running.</param>
    public void SetMagazine(int size, bool refill)
    {
        loaded = refill && !IsReloading ? size : loaded ?? MagazineSize;
        MagazineSize = size;
        MagazineChanged.Raise();
    }

    void BeginReload()
    {
        reloadAsked = false;
        ReloadFeedback?.Play();
        Enter(WeaponState.ReloadStart);
    }
}
