using ActionKit;

namespace Game;

/// <summary>Reads its base from the first handler's initial weapon, and writes to the held weapon of every handler.</summary>
public abstract class WeaponBuffContext : BuffContext
{
    List<WeaponHandler> handlers = [];
    // The weapon whose changes count as changes of the base.
    Weapon? written;
    float initialAtRead;

    WeaponHandler? First => handlers.FirstOrDefault();

    public override void Initialize(Character character)
    {
        handlers = character.AbilitiesOf<WeaponHandler>();
        base.Initialize(character);
        written = First?.CurrentWeapon;
        First?.WeaponChanged.Add(OnWeaponChanged);
    }

    public override void Dispose()
    {
        First?.WeaponChanged.Remove(OnWeaponChanged);
        GC.SuppressFinalize(this);
        base.Dispose();
    }

    protected abstract float Read(Weapon weapon);
    protected abstract void Write(Weapon weapon, float value);

    protected override float? ReadBase() => First?.InitialWeapon is { } weapon ? initialAtRead = Read(weapon) : null;

    protected override float? Read() => First is null ? null : written.IsLive() ? Read(written) : CurrentValue;

    protected override void Write(float value)
    {
        written = First?.CurrentWeapon;
        foreach (var handler in handlers)
            if (handler.CurrentWeapon is { } weapon) Write(weapon, value);
    }

    void OnWeaponChanged()
    {
        // An initial weapon that was held itself still carries the buffs, which must not become its base.
        if (written.IsLive() && written == First?.InitialWeapon) Write(written, initialAtRead);
        Rebase();
    }
}
