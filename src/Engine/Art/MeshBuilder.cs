using System.Numerics;

namespace Engine;

/// <summary>
/// Assembles a low-poly model from bevelled parts. Every part has soft normals of its own: bevels shine, large faces stay flat.
/// </summary>
public sealed partial class MeshBuilder
{
    const float DefaultSmoothing = 50;

    /// <summary>Where textures keep a white spot for parts without a picture.</summary>
    public static readonly Vector2 Blank = new(.002f, .002f);

    readonly Pile<Vertex> _corners = new();
    Matrix4x4 _pose = Matrix4x4.Identity;
    Func<Vector3, Vector2>? _projection;

    record struct Vertex(Vector3 Position, Vector3 Normal, Vector2 Uv, uint Color);

    /// <summary>Bevels thin parts too, which pays only where a model fills the screen.</summary>
    public bool CloseUp { get; init; }

    /// <summary>Leaves out what a few pixels can't show: small bevels, undersides, and some of the sides of what is round.</summary>
    public bool FromAfar { get; init; }

    /// <summary>It turns over, as wheels do, and its underside belongs to it from afar, too.</summary>
    public bool TurnsOver { get; init; }

    /// <summary>Where what is built now will stand.</summary>
    public Matrix4x4 Pose => _pose;

    public int Triangles => _corners.Count / 3;

    float PoseScale => Vector3.TransformNormal(Vector3.UnitY, _pose).Length();

    /// <summary>
    /// Moves, turns and scales what is built until the result is disposed; poses nest. Degrees as in a scene:
    /// turn is clockwise from above, pitch lowers the far end, roll is counter-clockwise seen from the front.
    /// </summary>
    public Scope At(float x = 0, float y = 0, float z = 0, float turn = 0, float scale = 1, float pitch = 0, float roll = 0)
    {
        var scope = new Scope(this);
        _pose = Matrix4x4.CreateScale(scale)
            * Matrix4x4.CreateRotationZ(float.DegreesToRadians(roll))
            * Matrix4x4.CreateRotationX(float.DegreesToRadians(-pitch))
            * Matrix4x4.CreateRotationY(float.DegreesToRadians(-turn))
            * Matrix4x4.CreateTranslation(x, y, z) * _pose;
        return scope;
    }

    /// <summary>Texture coordinates for what is built until the result is disposed, from the position within the current pose.</summary>
    public Scope Project(Func<Vector3, Vector2> projection)
    {
        var scope = new Scope(this);
        _projection = projection;
        return scope;
    }

    /// <summary>Joins what is built until the result is disposed into one body with soft normals.</summary>
    public Softening Soft(float degrees = DefaultSmoothing) => new(this, degrees);

    public readonly struct Softening(MeshBuilder builder, float degrees) : IDisposable
    {
        readonly int _first = builder._corners.Count;

        public void Dispose() => builder.Smooth(_first, degrees);
    }

    /// <summary>Gives back the pose and projection that were there before.</summary>
    public readonly struct Scope(MeshBuilder builder) : IDisposable
    {
        readonly Matrix4x4 _pose = builder._pose;
        readonly Func<Vector3, Vector2>? _projection = builder._projection;

        public void Dispose()
        {
            builder._pose = _pose;
            builder._projection = _projection;
        }
    }

    /// <summary>Counter-clockwise seen from the front. One without area is left out.</summary>
    public MeshBuilder Triangle(Vector3 a, Vector3 b, Vector3 c, Finish finish) =>
        Triangle(a, b, c, finish, Uv(a), Uv(b), Uv(c));

    public MeshBuilder Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Finish finish) =>
        Triangle(a, b, c, finish).Triangle(a, c, d, finish);

    /// <summary>All solid meshes of a tree, as they stand and are tinted now.</summary>
    public MeshBuilder Copy(Node tree)
    {
        foreach (var part in tree.All<MeshRenderer>().Where(part => !part.Material.Transparent))
        {
            var (mesh, pose, tint) = (FromAfar && part.Mesh!.FromAfar is { } plain ? plain : part.Mesh!, part.Transform.WorldMatrix * _pose, part.Tint);
            foreach (var i in mesh.Indices)
            {
                var (uv, color) = (mesh.Uv[i], mesh.Colors[i]);
                if (uv.X < 0)
                    (uv, color) = (Blank, new Color(Channel(0) * tint.R, Channel(1) * tint.G, Channel(2) * tint.B, Channel(3)).Packed);
                _corners.Add(new(Vector3.Transform(mesh.Positions[i], pose), Vector3.Normalize(Vector3.TransformNormal(mesh.Normals[i], pose)), uv, color));

                float Channel(int number) => (color >> 8 * number & 255) / 255f;
            }
        }
        return this;
    }

    /// <summary>Leaves out what turns its back on the south, for scenery that is only ever seen from there.</summary>
    public MeshBuilder Front()
    {
        // Towards the edges of a wide picture, a little of what is turned away comes into sight.
        const float furthestTurned = -.35f;
        var corners = _corners.Span;
        var kept = 0;
        for (var i = 0; i < corners.Length; i += 3)
        {
            var (a, b, c) = (corners[i], corners[i + 1], corners[i + 2]);
            if (Vector3.Normalize(Vector3.Cross(b.Position - a.Position, c.Position - a.Position)).Z < furthestTurned)
                continue;
            (corners[kept], corners[kept + 1], corners[kept + 2]) = (a, b, c);
            kept += 3;
        }
        _corners.Shorten(kept);
        return this;
    }

    /// <summary>Everything built so far, with equal vertices merged. The builder is empty then.</summary>
    /// <param name="fromAfar">See <see cref="Mesh.FromAfar"/>.</param>
    public Mesh Build(string name, Mesh? fromAfar = null)
    {
        var corners = _corners.Span;
        var (indices, count) = (new int[corners.Length], 0);
        // A hash table: each slot has the number of the latest vertex whose key fell into it, counted from 1, and each vertex that of the one before.
        using var slots = new Scratch<int>((int)BitOperations.RoundUpToPowerOf2((uint)corners.Length + 1));
        using var room = new Scratch<(Vertex Key, Vertex Vertex, int Before)>(corners.Length + 1);
        var last = slots.Span;
        var vertices = room.Span;
        for (var i = 0; i < indices.Length; i++)
        {
            // Parts that were built last lie on top. Drawn first, they hide the parts below, which then cost nothing to paint.
            var corner = corners[FromAfar ? indices.Length - 3 - i + i % 3 * 2 : i];
            var key = corner with { Normal = Rounded(corner.Normal) };
            ref var slot = ref last[key.GetHashCode() & last.Length - 1];
            var number = slot;
            while (number > 0 && vertices[number].Key != key)
                number = vertices[number].Before;
            if (number == 0)
            {
                vertices[++count] = (key, corner, slot);
                slot = number = count;
            }
            indices[i] = number - 1;
        }
        _corners.Dispose();

        var (positions, normals, uv, colors) = (new Vector3[count], new Normal[count], new Vector2[count], new uint[count]);
        for (var i = 0; i < count; i++)
        {
            var vertex = vertices[i + 1].Vertex;
            (positions[i], normals[i], uv[i], colors[i]) = (vertex.Position, vertex.Normal, vertex.Uv, vertex.Color);
        }
        return new(name, positions, normals, uv, colors, indices) { FromAfar = fromAfar };
    }

    static Vector3 Rounded(Vector3 normal) =>
        new(MathF.Round(normal.X * 60), MathF.Round(normal.Y * 60), MathF.Round(normal.Z * 60));

    Vector2 Uv(Vector3 position) => _projection?.Invoke(position) ?? Blank;

    MeshBuilder Triangle(Vector3 a, Vector3 b, Vector3 c, Finish finish, Vector2 uvA, Vector2 uvB, Vector2 uvC)
    {
        a = Vector3.Transform(a, _pose);
        b = Vector3.Transform(b, _pose);
        c = Vector3.Transform(c, _pose);
        var normal = Vector3.Cross(b - a, c - a);
        if (normal.LengthSquared() < 1e-12f)
            return this;
        normal = Vector3.Normalize(normal);
        if (FromAfar && !TurnsOver && normal.Y < -.9f)
            return this;
        var color = finish.Packed;
        // The tint flag travels in the sign of u, which no picture uses.
        if (finish.Tinted && _projection is not null)
            (uvA.X, uvB.X, uvC.X) = (uvA.X - 3, uvB.X - 3, uvC.X - 3);
        else if (finish.Tinted)
            uvA.X = uvB.X = uvC.X = -1;
        _corners.Add(new(a, normal, uvA, color));
        _corners.Add(new(b, normal, uvB, color));
        _corners.Add(new(c, normal, uvC, color));
        return this;
    }

    /// <summary>Averages the normals of faces that meet within an angle, for everything built since a corner.</summary>
    MeshBuilder Smooth(int first, float degrees)
    {
        if (degrees <= 0)
            return this;
        var corners = _corners.Span[first..];
        var limit = MathF.Cos(float.DegreesToRadians(degrees));
        using Scratch<Vector3> weightedRoom = new(corners.Length), smoothRoom = new(corners.Length);
        using var previousRoom = new Scratch<int>(corners.Length);
        Span<Vector3> weighted = weightedRoom.Span, smooth = smoothRoom.Span;
        var previous = previousRoom.Span;
        var lastAt = new Dictionary<Vector3, int>();
        for (var i = 0; i < corners.Length; i++)
        {
            var triangle = i - i % 3;
            Vector3 here = corners[i].Position, next = corners[triangle + (i + 1) % 3].Position, last = corners[triangle + (i + 2) % 3].Position;
            // Area lets large faces win; the angle makes it equal how a face was cut into triangles.
            weighted[i] = Vector3.Cross(next - here, last - here) * AngleBetween(next - here, last - here);
            previous[i] = lastAt.TryGetValue(here, out var other) ? other : -1;
            lastAt[here] = i;
        }
        for (var i = 0; i < corners.Length; i++)
            for (var other = lastAt[corners[i].Position]; other >= 0; other = previous[other])
                if (Vector3.Dot(corners[other].Normal, corners[i].Normal) > limit)
                    smooth[i] += weighted[other];
        for (var i = 0; i < corners.Length; i++)
            corners[i].Normal = Vector3.Normalize(smooth[i]);
        return this;
    }

    static float AngleBetween(Vector3 a, Vector3 b) =>
        MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(a), Vector3.Normalize(b)), -1, 1));
}
