using System.Numerics;

namespace Engine;

/// <summary>All that can be drawn in a running game, and the light and air it stands in.</summary>
public sealed class RenderWorld
{
    public Lighting Lighting { get; set; } = Lighting.Desert;
    public Fog? Fog { get; set; }

    /// <summary>Size of the window in pixels.</summary>
    public Vector2 Screen { get; set; } = new(720, 1280);

    /// <summary>The pictures of interface and world, drawn when first shown.</summary>
    public Atlas Atlas { get; } = new();

    internal List<Camera> Cameras { get; } = [];
    internal List<VirtualCamera> VirtualCameras { get; } = [];
    internal List<SunLight> Suns { get; } = [];
    internal List<MeshRenderer> Meshes { get; } = [];
    internal List<GroundShadow> GroundShadows { get; } = [];
    internal List<WorldGraphic> Graphics { get; } = [];
}
