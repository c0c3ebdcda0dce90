using Robot;
using SkiaSharp;

namespace Gallery;

/// <summary>The tutorials as a new player sees them: a picture before each of his taps, and one every few seconds in between.</summary>
static class Storyboard
{
    const double Pause = 2.5;
    const int OnASheet = 18;

    /// <param name="minutes">Minutes of play after the opening.</param>
    public static void Save(Showroom room, string folder, double minutes)
    {
        using var game = room.EnterLevel(0, withTutorials: true);
        using var renderer = room.Render(game.Runtime);
        var (pupil, pictures, last) = (new Pupil(game), new List<SKBitmap>(), double.MinValue);
        pupil.Tapping += Take;
        pupil.Waiting += () =>
        {
            if (game.Runtime.Clock.RealTime - last > Pause)
                Take("scene");
        };
        new Schooling(game, pupil, new HandPickedCrew(game, pupil)).Play(minutes);
        Take("end");
        foreach (var (number, sheet) in pictures.Chunk(OnASheet).Index())
            Write(Strip.Join(sheet), $"sheet-{number}");

        void Take(string name)
        {
            last = game.Runtime.Clock.RealTime;
            pictures.Add(room.Picture(game.Runtime, after: 0));
            Write(pictures[^1], $"{pictures.Count:000}-{name}");
        }

        void Write(SKBitmap picture, string name) => picture.SaveAs(Path.Combine(folder, name + ".png"));
    }
}
