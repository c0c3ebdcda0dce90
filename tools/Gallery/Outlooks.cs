using System.Numerics;
using SkiaSharp;

namespace Gallery;

/// <summary>What the player can see of a level: the first view after each star step, then its four corners from near and from far.</summary>
static class Outlooks
{
    static readonly Vector2[] Corners = [new(-1, -1), new(1, -1), new(-1, 1), new(1, 1)];

    /// <param name="place">The number of a level, or the name of an event with a level of its own.</param>
    public static void Save(Showroom room, string place, string file)
    {
        using var game = int.TryParse(place, out var number) ? room.EnterLevel(number) : room.EnterEvent(place);
        var (mover, steps) = (game.Level!.Get<MCamera>().CameraMover, game.Level.Get<LevelBalanceService>().BalanceConfig.BuildingUnlockData.Count);
        var pictures = new List<SKBitmap>();
        using var renderer = room.Render(game.Runtime);
        for (var step = 0; step < steps; step++)
        {
            game.Level.Get<MLevelStats>().Stats.SetStarsLevelIndex(step);
            game.Play(1);
            new Robot.Pupil(game).Attend();
            pictures.Add(room.Picture(game.Runtime, after: 2));
        }
        foreach (var zoom in new[] { 0, 1 })
            foreach (var corner in Corners)
            {
                mover.SetTo(new(corner.X * 1000, 0, corner.Y * 1000), zoom);
                pictures.Add(room.Picture(game.Runtime, after: .1));
            }
        using var sheet = Strip.Join([.. pictures], (pictures.Count + 1) / 2, scale: 1);
        sheet.SaveAs(file);
        Console.WriteLine(file);
    }
}
