using Engine;
using Game;

namespace Desktop;

/// <summary>The size in which the player left the window. It is kept beside the save, because it belongs to this machine.</summary>
static class WindowMemory
{
    /// <summary>Null at the first start.</summary>
    public static WindowShape? Read(IKeyValueStore save) =>
        (save.GetInt(PrefKeys.WindowWidth), save.GetInt(PrefKeys.WindowHeight)) is (> 0, > 0) and var (width, height)
            ? new(width, height, save.GetBool(PrefKeys.WindowIsMaximised))
            : null;

    public static void Keep(IKeyValueStore save, WindowShape shape)
    {
        save.SetInt(PrefKeys.WindowWidth, shape.Width);
        save.SetInt(PrefKeys.WindowHeight, shape.Height);
        save.SetBool(PrefKeys.WindowIsMaximised, shape.IsMaximised);
    }
}
