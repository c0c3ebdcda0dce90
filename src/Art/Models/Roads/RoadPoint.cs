namespace Art;

/// <summary>A point in the middle of a road: metres to the east and to the south of the level's origin.</summary>
public readonly record struct RoadPoint(float X, float Z);
