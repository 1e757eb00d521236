using ActionKit;

namespace Game;

/// <summary>Orders a reload when the held weapon runs dry, and tells the reload indicator how its magazine stands.</summary>
public sealed class CharacterReloadController : Script
{
    /// <summary>The first one's weapon is followed; all of them reload with it.</summary>
    public List<WeaponHandler> HandleWeapons = [];

    Weapon? followed;

    /// <summary>With the rounds loaded and the size of the magazine.</summary>
    public Signal<int, int> OnAmmoChanged { get; } = new();

    /// <summary>With the seconds that remain and the seconds it takes.</summary>
    public Signal<float, float> OnReloadProgressChanged { get; } = new();

    public Signal OnWeaponReloadStart { get; } = new();
    public Signal OnWeaponReloadStop { get; } = new();

    WeaponHandler Leading => HandleWeapons is [var first, ..] ? first : throw new ContentException($"{this}, HandleWeapons: expected one.");

    public (int Loaded, int Size) GetAmmoAmount() => followed is null ? (0, 0) : (followed.Loaded, followed.MagazineSize);

    protected override void OnActivated()
    {
        Listen(Leading.WeaponChanged, Follow);
        Follow();
    }

    protected override void OnDeactivated() => LetGo();

    void Follow()
    {
        LetGo();
        followed = Leading.CurrentWeapon;
        if (followed is null) return;

        followed.Shot.Add(OnShot);
        followed.StateChanged.Add(OnStateChanged);
        followed.MagazineChanged.Add(TellAmmo);
        followed.ReloadProgress.Add(OnReloadProgress);
        TellAmmo();

        // It may have run dry, or begun to reload, while nobody listened.
        OnStateChanged(followed.IsReloading ? WeaponState.ReloadStart : followed.State);
    }

    void LetGo()
    {
        if (followed is null) return;
        followed.Shot.Remove(OnShot);
        followed.StateChanged.Remove(OnStateChanged);
        followed.MagazineChanged.Remove(TellAmmo);
        followed.ReloadProgress.Remove(OnReloadProgress);
        followed = null;
        OnWeaponReloadStop.Raise();
    }

    void OnStateChanged(WeaponState state)
    {
        switch (state)
        {
            case WeaponState.ReloadNeeded:
                foreach (var handler in HandleWeapons) handler.Reload();
                break;
            case WeaponState.ReloadStart:
                OnWeaponReloadStart.Raise();
                break;
            case WeaponState.ReloadStop:
                OnWeaponReloadStop.Raise();
                TellAmmo();
                break;
        }
    }

    void OnShot(int remainingInBurst) => TellAmmo();

    void OnReloadProgress((float Remaining, float Total) progress) => OnReloadProgressChanged.Raise(progress.Remaining, progress.Total);

    void TellAmmo()
    {
        var (loaded, size) = GetAmmoAmount();
        OnAmmoChanged.Raise(loaded, size);
    }
}
