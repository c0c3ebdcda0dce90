namespace Features;

/// <summary>A car's stars. Five stand beside each other; further ones cover them in the next colour.</summary>
static class CarStars
{
    const int InRow = 5;

    public static Node[] Row(AutoparkCar car, float size) =>
    [
        .. Enumerable.Range(0, Math.Min(car.MaxStars, InRow)).Select(place => new Kit().Icon(place < car.Stars ? Of(car.Stars - place) : Icon.EmptyStar, size).Node),
    ];

    /// <summary>The star that the car got last, and its place in the row.</summary>
    public static (Sprite Picture, int Place) GetLast(AutoparkCar car) => (Of(car.Stars), (car.Stars - 1) % InRow);

    /// <summary>The same of the star that comes next.</summary>
    public static (Sprite Picture, int Place) GetNext(AutoparkCar car) => (Of(car.Stars + 1), car.Stars % InRow);

    /// <param name="star">Counted from 1.</param>
    static Sprite Of(int star) => AutoparkIcons.Stars[Math.Min((star - 1) / InRow, AutoparkIcons.Stars.Count - 1)];
}
