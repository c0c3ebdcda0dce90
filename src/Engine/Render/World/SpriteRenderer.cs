using System.Numerics;

namespace Engine;

/// <summary>Shows a sprite standing in the world, around its node and facing along +Z.</summary>
public sealed class SpriteRenderer : WorldGraphic
{
    const float MetresPerUnit = .01f;

    Vector2? _size;

    public Sprite? Sprite { get; set; }

    /// <summary>In metres. A hundred canvas units are one, unless a size is set.</summary>
    public Vector2 Size { get => _size ?? (Sprite?.Size ?? default) * MetresPerUnit; set => _size = value; }

    public Color Tint { get; set; } = Color.White;
    public Material Material { get; set; } = StandardMaterials.Flat;

    protected internal override void Draw(QuadBatch batch, in CameraView camera)
    {
        if (Sprite is null || Tint.A <= 0)
            return;
        var world = Runtime.Current.World;
        var density = camera.PixelsPerMetre(Transform.Position, Runtime.Current.Screen.Size.Y) * MetresPerUnit * Transform.Scale.Y;
        // Sprites are measured from the upper left corner down.
        var place = Matrix4x4.CreateScale(MetresPerUnit, -MetresPerUnit, 1) * Matrix4x4.CreateTranslation(-Size.X / 2, Size.Y / 2, 0)
            * Transform.WorldMatrix;
        batch.Add(world.Atlas, Sprite, Size / MetresPerUnit, CanvasScale.InWorld(Runtime.Current.Screen.Size, Math.Abs(density)), place, Tint, Material);
    }
}
