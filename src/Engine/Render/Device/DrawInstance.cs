using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Where one copy of a mesh stands, and its tint: the columns of its matrix that matter, as the shaders read them.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly record struct DrawInstance(Vector4 X, Vector4 Y, Vector4 Z, Vector4 Tint)
{
    public const int Size = 64;

    public DrawInstance(in Matrix4x4 m, Color tint)
        : this(new(m.M11, m.M21, m.M31, m.M41), new(m.M12, m.M22, m.M32, m.M42), new(m.M13, m.M23, m.M33, m.M43),
            new(tint.R, tint.G, tint.B, tint.A)) { }

    /// <summary>Makes the bound vertex array read instances from a buffer.</summary>
    public static void Bind(uint buffer, int offset)
    {
        Rlgl.EnableVertexBuffer(buffer);
        for (uint i = 0; i < 4; i++)
        {
            Rlgl.SetVertexAttribute(4 + i, 4, Rlgl.FLOAT, false, Size, offset + (int)i * 16);
            Rlgl.EnableVertexAttribute(4 + i);
            Rlgl.SetVertexAttributeDivisor(4 + i, 1);
        }
    }
}
