namespace Game;

/// <summary>A painted place for one car. X runs from the middle of the lot towards the road.</summary>
/// <param name="Heading">Where the car looks, in degrees clockwise from north, on a lot west of the road.</param>
/// <param name="Service">Cars are served here, not just left: it has a yellow frame.</param>
public readonly record struct Bay(float X, float Z, float Heading = 0, bool Service = false, float Width = 2.75f, float Length = 4.8f);
