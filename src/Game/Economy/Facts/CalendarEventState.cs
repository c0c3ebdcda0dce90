namespace Game;

/// <summary>Where a live event stands in its calendar.</summary>
public enum CalendarEventState { Undefined, StartingSoon, Active, Inactive, Locked }
