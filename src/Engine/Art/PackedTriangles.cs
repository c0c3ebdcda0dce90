using System.IO.Compression;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Compressed triangles, which take about a seventh of the memory. Those of a whole level are unpacked within a frame.</summary>
sealed class PackedTriangles(Triangles triangles)
{
    readonly Parcel<Vector3> _positions = new(triangles.Positions);
    readonly Parcel<Normal> _normals = new(triangles.Normals);
    readonly Parcel<Vector2> _uv = new(triangles.Uv);
    readonly Parcel<uint> _colors = new(triangles.Colors);

    /// <summary>The differences between neighbouring indices. Most are alike, so they compress better than the indices.</summary>
    readonly Parcel<int> _steps = new([.. triangles.Indices.Select((index, i) => i == 0 ? index : index - triangles.Indices[i - 1])]);

    /// <summary>Kept only while other code holds them: for drawing, the graphics card has a copy of its own.</summary>
    readonly WeakReference<Triangles> _unpacked = new(triangles);

    public Triangles Unpack()
    {
        if (_unpacked.TryGetTarget(out var known))
            return known;
        var indices = _steps.Open();
        for (var i = 1; i < indices.Length; i++)
            indices[i] += indices[i - 1];
        var made = new Triangles(_positions.Open(), _normals.Open(), _uv.Open(), _colors.Open(), indices);
        _unpacked.SetTarget(made);
        return made;
    }

    readonly struct Parcel<T>(T[] values) where T : unmanaged
    {
        /// <summary>Higher values take longer and save nothing.</summary>
        const int Quality = 2, Window = 22;

        readonly int _count = values.Length;
        readonly byte[] _bytes = Pack(MemoryMarshal.AsBytes(values.AsSpan()));

        public T[] Open()
        {
            var values = new T[_count];
            return BrotliDecoder.TryDecompress(_bytes, MemoryMarshal.AsBytes(values.AsSpan()), out _) ? values : throw new InvalidDataException("A packed mesh is damaged.");
        }

        static byte[] Pack(ReadOnlySpan<byte> bytes)
        {
            using var room = new Scratch<byte>(BrotliEncoder.GetMaxCompressedLength(bytes.Length));
            return BrotliEncoder.TryCompress(bytes, room.Span, out var length, Quality, Window) ? room.Span[..length].ToArray() : throw new InvalidOperationException("A mesh can't be packed.");
        }
    }
}
