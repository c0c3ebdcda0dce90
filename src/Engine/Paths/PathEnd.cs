namespace Engine;

/// <summary>Where a distance before the start or past the end of a path leads.</summary>
public enum PathEnd
{
    Stop,
    Loop,
    StraightOn,
}
