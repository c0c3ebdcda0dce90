using LiveOps;

namespace Backend;

/// <summary>An account.</summary>
sealed record Player(
    int UsrId, Guid ExternalId, string Nick, bool IsNickSet,
    DateTime Created, DateTime LastLogin, int PreviousLoginDays, int LoginDay, bool IsNewbieCompleted)
{
    public UserDto ToDto() => new()
    {
        UsrId = UsrId, Nick = Nick, IsNickSet = IsNickSet, LoginDay = LoginDay, IsNewbieEventsCompleted = IsNewbieCompleted,
    };

    public static Player Read(Row row) => new(
        row.GetInt(0), row.GetGuid(1), row.GetText(2), row.GetBool(3),
        row.GetTime(4), row.GetTime(5), row.GetInt(6), row.GetInt(7),
        // A week later, his own events are over, and so are those that others had begun before.
        row.GetBool(8) || row.GetInt(7) >= EventConstants.FirstSharedDay + 7);
}
