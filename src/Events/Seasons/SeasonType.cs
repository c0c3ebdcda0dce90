namespace Events;

/// <summary>Weeks in which the highway dresses up. Saved by name.</summary>
public enum SeasonType { None, Halloween, ThanksgivingDay }
