using System.Numerics;

namespace Engine;

/// <summary>A mesh that stands somewhere.</summary>
sealed class Placement(Mesh mesh, Material material, Matrix4x4 matrix, Color tint, bool castsShadow, bool castsLight = true)
{
    public Mesh Mesh => mesh;
    public Material Material => material;
    public Matrix4x4 Matrix => matrix;
    public Color Tint => tint;
    public bool CastsLight => castsLight;
    public bool CastsShadow { get; } = castsShadow && material.CastsShadow;
    public Bounds Bounds { get; } = mesh.Bounds.Transformed(matrix);
}
