using System.Numerics;

namespace Engine;

/// <summary>A whole texture, such as what a camera sees.</summary>
public sealed class RawImage : Graphic
{
    Texture? _texture;
    Vector2 _uvMin, _uvMax = Vector2.One;

    public RawImage() { }

    public RawImage(Texture? texture) => _texture = texture;

    public Texture? Texture { get => _texture; set => Set(ref _texture, value); }

    /// <summary>The piece that is shown. (0, 0) is the upper left corner.</summary>
    public (Vector2 Min, Vector2 Max) Uv
    {
        get => (_uvMin, _uvMax);
        set
        {
            (_uvMin, _uvMax) = value;
            Repaint();
        }
    }

    protected internal override void Paint(Painter painter)
    {
        if (_texture is not null)
            painter.Draw(_texture, new Quad(Vector2.Zero, painter.Size, _uvMin, _uvMax));
    }
}
