using System.Numerics;

namespace Art;

/// <summary>What a business sells, huge, on its roof.</summary>
/// <param name="Pose">Where it stands, from the middle of the lot.</param>
public sealed record Emblem(Prop Prop, Matrix4x4 Pose);
