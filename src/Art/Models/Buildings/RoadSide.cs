namespace Art;

/// <summary>On which side of the road a lot lies, seen on a northbound road.</summary>
public enum RoadSide { West = -1, East = 1 }
