using System.Numerics;

namespace Engine;

/// <summary>One speck of an effect. Place and speed are in the space in which its system is simulated.</summary>
struct Particle
{
    public Vector3 Position, Velocity, Size;
    public Color Color;
    public float Angle, Spin, Age, Lifetime;

    /// <summary>Where between the ends of every range this particle lies.</summary>
    public float Blend;

    public readonly float Life => Math.Min(Age / Lifetime, 1);
}
