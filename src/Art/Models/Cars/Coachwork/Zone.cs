namespace Art;

/// <summary>A part of a car's skin, from where the one below it ends.</summary>
/// <param name="To">How far up the side it reaches, at each place along the car.</param>
/// <param name="Look">None leaves a hole.</param>
/// <param name="Steps">Rows of faces in a close-up.</param>
sealed record Zone(Func<float, float> To, Func<float, Finish?> Look, int Steps = 3)
{
    public Zone(float to, Finish finish, int steps = 3) : this(_ => to, _ => finish, steps) { }
}
