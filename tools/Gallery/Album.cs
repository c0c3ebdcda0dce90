using SkiaSharp;

namespace Gallery;

/// <summary>The levels side by side as the player sees them: fresh, below that half built, and complete.</summary>
static class Album
{
    static readonly double[] Shares = [0, .5, 1];

    public static void Save(Showroom room, string file)
    {
        SKBitmap[] pictures = [.. from share in Shares from number in Enumerable.Range(0, Campaign.Levels.Count) select Picture(room, number, share)];
        using var album = Strip.Join(pictures, Campaign.Levels.Count, scale: 1);
        album.SaveAs(file);
        Console.WriteLine(file);
    }

    static SKBitmap Picture(Showroom room, int number, double share)
    {
        using var game = room.EnterLevel(number);
        Shortcut.Build(game, share);
        using var renderer = room.Render(game.Runtime);
        return room.Picture(game.Runtime, after: 0);
    }
}
