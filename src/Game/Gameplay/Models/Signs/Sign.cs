using System.Numerics;

namespace Game;

/// <summary>A painted board: its size in metres and its place in <see cref="SignPainter.Texture"/>.</summary>
public sealed record Sign(float Width, float Height, Vector2 UpperLeft, Vector2 LowerRight);
