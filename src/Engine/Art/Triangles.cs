using System.Numerics;

namespace Engine;

/// <summary>What a mesh is made of.</summary>
sealed record Triangles(Vector3[] Positions, Normal[] Normals, Vector2[] Uv, uint[] Colors, int[] Indices);
