using System.Numerics;

namespace Engine;

/// <summary>A picture. One with borders is stretched so that its corners keep their shape.</summary>
public sealed class Image : Graphic
{
    Sprite? _sprite;
    float _fill = 1;
    FillFrom _fillFrom;

    public Image() { }

    public Image(Sprite? sprite) => _sprite = sprite;

    /// <summary>None: the whole rectangle in the plain colour.</summary>
    public Sprite? Sprite { get => _sprite; set => Set(ref _sprite, value); }

    /// <summary>The part that is shown, from 0 to 1.</summary>
    public float Fill { get => _fill; set => Set(ref _fill, Math.Clamp(value, 0, 1)); }

    /// <summary>The side on which a partly shown picture begins.</summary>
    public FillFrom FillFrom { get => _fillFrom; set => Set(ref _fillFrom, value); }

    protected internal override void Paint(Painter painter)
    {
        if (_fill <= 0)
            return;
        if (_sprite is null)
        {
            var (min, max) = Shown(painter.Size);
            painter.Draw(null, new Quad(min, max, Vector2.Zero, Vector2.One));
            return;
        }
        if (_fill >= 1)
            painter.Draw(_sprite, Vector2.Zero, painter.Size);
        else
        {
            // Outline and shadow reach beyond the rectangle on the sides that are not cut.
            const float reach = 1000;
            var (size, (from, to)) = (painter.Size, Shown(painter.Size));
            var min = new Vector2(from.X > 0 ? from.X : -reach, from.Y > 0 ? from.Y : -reach);
            var max = new Vector2(to.X < size.X ? to.X : to.X + reach, to.Y < size.Y ? to.Y : to.Y + reach);
            painter.Draw(_sprite, Vector2.Zero, size, min, max);
        }
    }

    (Vector2 Min, Vector2 Max) Shown(Vector2 size)
    {
        var hidden = size * (1 - _fill);
        return _fillFrom switch
        {
            FillFrom.Left => (default, size with { X = size.X - hidden.X }),
            FillFrom.Right => (hidden with { Y = 0 }, size),
            FillFrom.Top => (default, size with { Y = size.Y - hidden.Y }),
            _ => (hidden with { X = 0 }, size),
        };
    }
}

public enum FillFrom { Left, Right, Top, Bottom }
