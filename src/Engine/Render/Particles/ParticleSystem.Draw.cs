using System.Numerics;

namespace Engine;

partial class ParticleSystem
{
    /// <summary>What each particle shows: a drawing, a piece of a texture, or nothing but its colour.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>None for the usual look.</summary>
    public Material? Material { get; set; }

    /// <summary>Particles with a body, lit like all solid things.</summary>
    public Mesh? Mesh { get; set; }

    internal override void AddSolids(DrawList list)
    {
        if (Mesh is null)
            return;
        foreach (ref readonly var particle in _particles.AsSpan(0, Count))
            list.Add(Mesh, Material ?? StandardMaterials.Solid, Matrix4x4.CreateScale(SizeOf(particle))
                * Matrix4x4.CreateFromQuaternion(Rotations.Euler(particle.Angle, particle.Angle))
                * Matrix4x4.CreateTranslation(InWorld(particle)), ColorOf(particle));
    }

    protected internal override void Draw(QuadBatch batch, in CameraView camera) =>
        Draw(batch, camera.Rotation, camera.PixelsPerMetre(Transform.Position, Runtime.Current.Screen.Size.Y), Color.White);

    /// <summary>Adds the particles, facing somebody who looks in a direction.</summary>
    internal void Draw(QuadBatch batch, Quaternion facing, float pixelsPerMetre, Color tint)
    {
        if (Mesh is not null || Count == 0)
            return;
        var right = Vector3.Transform(Vector3.UnitX, facing);
        var up = Vector3.Transform(Vector3.UnitY, facing);
        var material = Material ?? StandardMaterials.Flat;
        var (texture, min, max) = Picture(pixelsPerMetre);
        foreach (ref readonly var particle in _particles.AsSpan(0, Count))
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(particle.Angle));
            var size = SizeOf(particle) / 2;
            var (across, along) = ((right * cos + up * sin) * size.X, (up * cos - right * sin) * size.Y);
            var (place, color) = (InWorld(particle), QuadCorner.Tint(ColorOf(particle) * tint));
            batch.Add(texture,
                new(place - across + along, min, Vector2.Zero, color),
                new(place + across + along, new(max.X, min.Y), Vector2.UnitX, color),
                new(place + across - along, max, Vector2.One, color),
                new(place - across - along, new(min.X, max.Y), Vector2.UnitY, color), material);
        }
    }

    (Texture? Texture, Vector2 UvMin, Vector2 UvMax) Picture(float pixelsPerMetre)
    {
        if (Sprite is null)
            return default;
        Span<Quad> quads = stackalloc Quad[9];
        // One picture serves them all through their whole lives, so it is drawn for the largest at its full size.
        var largest = 0f;
        foreach (ref readonly var particle in _particles.AsSpan(0, Count))
            largest = Math.Max(largest, particle.Size.X);
        // Right before the camera, a particle would need a picture larger than the screen.
        var shown = Math.Max(1, Math.Min(largest * Transform.Scale.X * pixelsPerMetre, Runtime.Current.Screen.Size.Y / 2));
        Runtime.Current.World.Atlas.Slice(Sprite, Sprite.Size, shown / Sprite.Size.X, quads, out var texture);
        return (texture, quads[0].UvMin, quads[0].UvMax);
    }

    Vector3 InWorld(in Particle particle) => InWorldSpace ? particle.Position : Transform.ToWorld(particle.Position);

    Vector3 SizeOf(in Particle particle) => particle.Size * SizeOverLife.At(particle.Life, particle.Blend) * Transform.Scale;

    Color ColorOf(in Particle particle) => ColorOverLife is null ? particle.Color : particle.Color * ColorOverLife.At(particle.Life);
}
