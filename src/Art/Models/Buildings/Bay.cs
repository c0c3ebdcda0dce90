namespace Art;

/// <summary>A painted place for one car. X runs from the middle of the lot towards the road.</summary>
/// <param name="Heading">Where the car looks, in degrees clockwise from north, on a lot west of the road.</param>
public readonly record struct Bay(float X, float Z, float Heading, float Width, float Length);
