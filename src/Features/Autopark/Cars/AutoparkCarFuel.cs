namespace Features;

/// <summary>What a car runs on: it never visits the businesses that sell the other.</summary>
public enum AutoparkCarFuel { Gas, Electric }
