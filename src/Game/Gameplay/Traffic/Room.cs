namespace Game;

/// <summary>The metres before a car that it can drive.</summary>
/// <param name="Now">Up to the place behind the next car.</param>
/// <param name="Soon">What a driver reckons with: one who is moving doesn't stop on the spot.</param>
readonly record struct Room(float Now, float Soon)
{
    public static readonly Room Free = new(float.PositiveInfinity, float.PositiveInfinity);

    public Room Min(Room other) => new(Math.Min(Now, other.Now), Math.Min(Soon, other.Soon));
}
