namespace Features;

/// <summary>What a car runs on: it never visits businesses that only sell the other.</summary>
public enum AutoparkCarFuel { Gas, Electric }
