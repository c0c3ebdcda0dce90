namespace Engine;

/// <summary>How a see-through surface joins what lies behind it.</summary>
public enum Blend
{
    Over,
    Add,

    /// <summary>The darker of both, so that overlapping shadows are no darker than one.</summary>
    Darken,
}
