namespace Content;

/// <summary>The paints of all that fights on the player's side: turrets, drones, mines and bombs.</summary>
static class Livery
{
    public const uint Ivory = 0xF2F4FA, Blue = 0x2F7FE8, Brass = 0xF2C230, Steel = 0xC8D3F0, Slate = 0x3E4866;
}
