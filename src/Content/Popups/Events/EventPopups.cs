namespace Content;

/// <summary>Missions, calendars, the patrol and the timed events.</summary>
static class EventPopups
{
    public static PopupList All => new()
    {
    };
}
