using System.Collections.Concurrent;

namespace Events;

/// <summary>Icons on things that one can touch. Each is painted only once.</summary>
static class IconSigns
{
    static readonly ConcurrentDictionary<(Sprite, Color), Sign> Painted = [];

    /// <param name="ground">Around the icon.</param>
    public static Sign Of(Sprite icon, Color ground) => Painted.GetOrAdd((icon, ground), _ => SignPainter.Paint(1, 1, canvas =>
    {
        canvas.Clear(SignPainter.Ink(ground));
        icon.Drawing!.Draw(canvas, icon.Size);
    }, fillsScreen: true));
}
