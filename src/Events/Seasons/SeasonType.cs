namespace Events;

/// <summary>Weeks in which the highway is decorated. Saved by name.</summary>
public enum SeasonType { None, Halloween, ThanksgivingDay }
