namespace Content;

/// <summary>The paints that all weapons share. Each has its own colour besides: see <see cref="WeaponStyle"/>.</summary>
static class Livery
{
    public const uint Ivory = 0xF2F4FA, Brass = 0xF2C230, Steel = 0xC8D3F0, Slate = 0x3E4866;

    /// <summary>Only what has evolved wears it.</summary>
    public const uint Gold = 0xFFD54A;
}
