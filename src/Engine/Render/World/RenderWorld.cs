namespace Engine;

/// <summary>All that can be drawn in a running game, and the light and air it stands in.</summary>
public sealed class RenderWorld
{
    public Lighting Lighting { get; set; } = Lighting.Desert;

    /// <summary>The pictures of interface and world, drawn when first shown.</summary>
    public Atlas Atlas { get; } = new();

    /// <summary>The camera that shows the level in the window.</summary>
    public Camera? MainCamera => Cameras.Find(static camera => camera.Target is null);

    internal List<Camera> Cameras { get; } = [];
    internal List<VirtualCamera> VirtualCameras { get; } = [];
    internal List<MeshRenderer> Meshes { get; } = [];
    internal List<GroundShadow> GroundShadows { get; } = [];
    internal List<WorldGraphic> Graphics { get; } = [];

    /// <summary>Where models stand that are shown between widgets.</summary>
    internal HashSet<float> Stages { get; } = [];
}
