namespace Features;

/// <summary>How hard a car is to find. Saved and sent by its name.</summary>
public enum AutoparkCarRarity { Rare, Epic, Legendary }
