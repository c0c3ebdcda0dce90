namespace Engine;

/// <summary>
/// Collects what shelves hand out while a model is made. Some of its parts are only put up once it is shown, and would be built anew by then if
/// nobody had kept them.
/// </summary>
public static class MeshTray
{
    [ThreadStatic] static List<Mesh>? _taken;

    /// <param name="make">Runs on this thread from beginning to end.</param>
    public static IReadOnlyList<Mesh> Collect(Action make)
    {
        var taken = _taken = [];
        try
        {
            make();
        }
        finally
        {
            _taken = null;
        }
        return taken;
    }

    internal static Mesh Note(Mesh mesh)
    {
        _taken?.Add(mesh);
        return mesh;
    }
}
