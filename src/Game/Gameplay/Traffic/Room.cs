namespace Game;

/// <summary>The metres before a car that it can drive.</summary>
/// <param name="Now">Up to the place behind the next car.</param>
/// <param name="Soon">The same with the braking way of the next car, which doesn't stop on the spot if it is moving.</param>
readonly record struct Room(float Now, float Soon)
{
    public static readonly Room Free = new(float.PositiveInfinity, float.PositiveInfinity);

    public Room Min(Room other) => new(Math.Min(Now, other.Now), Math.Min(Soon, other.Soon));
}
