namespace Stories;

/// <summary>Gives the level the light of another hour, until it is disposed.</summary>
sealed class SceneLight : IDisposable
{
    readonly Camera _eye;
    readonly Lighting? _before;

    public SceneLight(Studio studio, Func<Lighting, Lighting> change)
    {
        (_eye, _before) = (studio.Camera.WorldCamera, studio.Camera.WorldCamera.Lighting);
        _eye.Lighting = change(studio.Current.Level.Plan.Light);
    }

    /// <summary>The light of torches on faces. The usual night in the woods has too much green for them.</summary>
    public static Lighting ByTorches(Lighting night) => night with { Sun = new System.Numerics.Vector3(.86f, .86f, .9f) * 1.5f };

    public void Dispose() => _eye.Lighting = _before;
}
