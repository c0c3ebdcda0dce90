namespace Game;

/// <summary>A live event that tells the player when it runs and when it is over.</summary>
public interface IAnnounceHolder
{
    bool CanShowActive { get; }
    bool CanShowEnd { get; }

    /// <summary>Where the index of the last announced time is saved.</summary>
    string LastShownActiveIndexKey { get; }

    /// <summary>Tells this time of the event from all its other times.</summary>
    int GetCurrentEventIndex();
}

/// <summary>Announces that its event is on.</summary>
public interface IActiveAnnouncerHolder : IAnnounceHolder
{
    /// <returns>The popup, if one was opened.</returns>
    AnnouncePopup? TryShowActiveAnnouncer(bool canShowActive, WindowOpenSource source);
}

/// <summary>Announces what its event has brought the player.</summary>
public interface IEndAnnouncerHolder : IAnnounceHolder
{
    bool HasEndAnnouncerReward { get; }

    /// <returns>The popup, if one was opened.</returns>
    AnnouncePopup? TryShowEndAnnouncer(bool canShowEnd, WindowOpenSource source);
}
