namespace Engine;

/// <summary>What a camera shows where nothing stands.</summary>
public enum Backdrop
{
    Sky,
    Color,

    /// <summary>What earlier cameras drew; in a texture, nothing.</summary>
    None,
}
