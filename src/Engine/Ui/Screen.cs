using System.Numerics;

namespace Engine;

/// <summary>The size of the picture that the player sees, in pixels. The window sets it, or whoever plays without one.</summary>
public sealed class Screen
{
    public Vector2 Size { get; private set; } = new(720, 1280);

    /// <summary>Width divided by height.</summary>
    public float Aspect => Size.X / Size.Y;

    public event Action? SizeChanged;

    public void Resize(int width, int height)
    {
        var size = Vector2.Max(new(width, height), Vector2.One);
        if (Size == size)
            return;
        Size = size;
        SizeChanged?.Invoke();
    }
}
