namespace LiveOps;

/// <summary>One run of an event, past or to come.</summary>
public readonly record struct EventRun(IEventSettings Settings, DateTime StartDate, DateTime EndDate);
