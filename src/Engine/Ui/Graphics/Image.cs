using System.Numerics;

namespace Engine;

/// <summary>A picture. One with borders is stretched so that its corners keep their shape.</summary>
public sealed class Image : Graphic
{
    Sprite? _sprite;
    bool _keepsAspect;
    float _fill = 1;
    FillFrom _fillFrom;

    public Image() { }

    public Image(Sprite? sprite) => _sprite = sprite;

    /// <summary>None: the whole rectangle in the plain colour.</summary>
    public Sprite? Sprite { get => _sprite; set => Set(ref _sprite, value); }

    /// <summary>Fits into the rectangle, in its middle, instead of filling it.</summary>
    public bool KeepsAspect { get => _keepsAspect; set => Set(ref _keepsAspect, value); }

    /// <summary>The part that is shown, from 0 to 1.</summary>
    public float Fill { get => _fill; set => Set(ref _fill, Math.Clamp(value, 0, 1)); }

    /// <summary>The side on which a partly shown picture begins.</summary>
    public FillFrom FillFrom { get => _fillFrom; set => Set(ref _fillFrom, value); }

    /// <summary>The box that the picture takes in its rectangle, seen from the pivot.</summary>
    public (Vector2 Min, Vector2 Max) DrawnBox
    {
        get
        {
            var size = DrawnSize;
            return (Rect.Center - size / 2, Rect.Center + size / 2);
        }
    }

    protected internal override void Paint(Painter painter)
    {
        if (_fill <= 0)
            return;
        if (_sprite is null)
        {
            var (min, max) = Shown(Vector2.Zero, painter.Size);
            painter.Draw(null, new Quad(min, max, Vector2.Zero, Vector2.One));
            return;
        }
        var size = DrawnSize;
        var corner = (painter.Size - size) / 2;
        if (_fill >= 1)
            painter.Draw(_sprite, corner, size);
        else
        {
            // Outline and shadow reach beyond the box on the sides that are not cut.
            var (from, to) = Shown(corner, corner + size);
            var reach = new Vector2(1000);
            var min = new Vector2(from.X > corner.X ? from.X : from.X - reach.X, from.Y > corner.Y ? from.Y : from.Y - reach.Y);
            var max = new Vector2(to.X < corner.X + size.X ? to.X : to.X + reach.X, to.Y < corner.Y + size.Y ? to.Y : to.Y + reach.Y);
            painter.Draw(_sprite, corner, size, min, max);
        }
    }

    Vector2 DrawnSize
    {
        get
        {
            var size = Rect.Size;
            if (!_keepsAspect || _sprite is null)
                return size;
            return _sprite.Size * Math.Min(size.X / _sprite.Size.X, size.Y / _sprite.Size.Y);
        }
    }

    (Vector2 Min, Vector2 Max) Shown(Vector2 min, Vector2 max)
    {
        var hidden = (max - min) * (1 - _fill);
        return _fillFrom switch
        {
            FillFrom.Left => (min, max with { X = max.X - hidden.X }),
            FillFrom.Right => (min with { X = min.X + hidden.X }, max),
            FillFrom.Top => (min, max with { Y = max.Y - hidden.Y }),
            _ => (min with { Y = min.Y + hidden.Y }, max),
        };
    }
}

public enum FillFrom { Left, Right, Top, Bottom }
