namespace Engine;

/// <summary>How a see-through surface joins what lies behind it.</summary>
public enum Blend
{
    Over,
    Add,
    Multiply,
}
