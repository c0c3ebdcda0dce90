using System.Numerics;

namespace Engine;

/// <summary>
/// What one camera has to draw, found without a graphics card: things that rest, things that move, and see-through things in
/// their order.
/// </summary>
sealed class SeenWorld
{
    /// <summary>Seconds without a change after which a thing counts as resting again.</summary>
    const double RestAfter = .5, SettlesAfter = .04;

    /// <summary>Pixels of a metre up to which nobody can tell a plainer mesh from the full one.</summary>
    const float Afar = 26;

    static readonly Comparison<SortedItem> BackToFront = (a, b) =>
        a.Order != b.Order ? a.Order.CompareTo(b.Order)
        : a.Distance != b.Distance ? b.Distance.CompareTo(a.Distance)
        : a.Number.CompareTo(b.Number);

    readonly Dictionary<MeshRenderer, Seen> _seen = [];
    CameraView _camera;
    Node? _stage;
    float _height;
    int _round;

    public RestingWorld Resting { get; } = new();
    public DrawList Moving { get; } = new();
    public DrawList Shadows { get; } = new();
    public List<SortedItem> Sorted { get; } = [];

    /// <summary>There is nothing to draw over the kept picture.</summary>
    public bool IsStill { get; private set; }

    /// <param name="now">Seconds that tell what has rested for a while.</param>
    /// <param name="height">Of the picture, in pixels.</param>
    /// <param name="keepAll">
    /// Whatever the camera sees counts as resting, even if it changes in every frame, so that it casts full shadows. The rest
    /// of the world is left out: a thing shown alone has nothing to do with it.
    /// </param>
    /// <param name="stage">From <see cref="Camera.Stage"/>.</param>
    public void Look(RenderWorld world, Ui ui, in CameraView camera, uint layers, double now, float height, bool keepAll, Node? stage = null)
    {
        _round++;
        (_camera, _stage, _height) = (camera, stage, height);
        Moving.Clear();
        Shadows.Clear();
        Sorted.Clear();
        var frustum = new Frustum(camera.ViewProjection);
        var shown = 0;
        foreach (var renderer in world.Meshes)
        {
            if (renderer.Mesh is null || renderer.ForcedOff || (layers >> renderer.Node.Layer & 1) == 0)
                continue;
            if (renderer.Material.Transparent && !renderer.IsBackdrop)
                Sort(renderer.Order, renderer.Node, renderer.Transform.Position, new(renderer, null, null));
            else if (keepAll ? Sees(frustum, renderer) && IsOnStage(renderer.Node) : !renderer.Moves && IsOfThisWorld(camera, renderer.Transform.Position))
            {
                shown++;
                Keep(renderer, frustum, now, keepAll);
            }
            else if (!keepAll && Sees(frustum, renderer))
                Move(renderer);
        }
        if (shown < _seen.Count)
            Forget();

        var hasShadows = !keepAll && Runtime.Current.Display.Quality.HasGroundShadows;
        foreach (var shadow in world.GroundShadows)
            if (hasShadows && (layers >> shadow.Node.Layer & 1) != 0 && frustum.Touches(shadow.Transform.Position, 5))
                Shadows.Add(GroundShadow.Mesh, GroundShadow.Material, shadow.Matrix, Color.White.WithAlpha(shadow.Strength));
        foreach (var graphic in world.Graphics)
        {
            if ((layers >> graphic.Node.Layer & 1) == 0 || (keepAll && !(IsOfThisWorld(camera, graphic.Center) && IsOnStage(graphic.Node))))
                continue;
            graphic.AddSolids(Moving);
            Sort(graphic.Order, graphic.Node, graphic.Center, new(null, graphic, null));
        }
        for (var i = 0; i < ui.Canvases.Count; i++)
            if (ui.Canvases[i] is { Root.InWorld: true } canvas && (layers >> canvas.Node.Layer & 1) != 0)
                Sort(canvas.Order, canvas.Node, canvas.Transform.Position, new(null, null, canvas));
        Sorted.Sort(BackToFront);
        IsStill = Sorted.Count == 0 && Moving.IsEmpty && Shadows.IsEmpty;
    }

    void Keep(MeshRenderer renderer, in Frustum frustum, double now, bool always)
    {
        var matrix = renderer.Transform.WorldMatrix;
        var state = (renderer.Version, renderer.Transform.Version, renderer.Material.Version);
        if (!_seen.TryGetValue(renderer, out var seen))
            _seen[renderer] = seen = new() { State = state, ChangedAt = double.NegativeInfinity };
        seen.Round = _round;
        if (seen.State != state)
        {
            (seen.State, seen.ChangedAt) = (state, now);
            if (seen.Placement is { } old)
                Resting.Remove(old);
            seen.Placement = null;
        }
        if (seen.Placement is not null)
            return;
        if (always || now - seen.ChangedAt >= (renderer.Settles ? SettlesAfter : RestAfter))
            Resting.Add(seen.Placement = new(renderer.Mesh!, renderer.Material, matrix, renderer.Tint, renderer.CastsShadow, renderer.CastsLight));
        else if (Sees(frustum, renderer))
            Move(renderer);
    }

    void Move(MeshRenderer renderer)
    {
        var (mesh, matrix) = (renderer.Mesh!, renderer.Transform.WorldMatrix);
        if (mesh.FromAfar is { } plain && _camera.PixelsPerMetre(matrix.Translation, _height) < Afar)
            mesh = plain;
        Moving.Add(mesh, renderer.Material, matrix, renderer.Tint);
    }

    /// <summary>
    /// Leaves out models that stand on a stage of their own, far away: the shadow maps would have to reach that far, and be too coarse.
    /// </summary>
    static bool IsOfThisWorld(in CameraView camera, Vector3 place)
    {
        const float horizon = 2000;
        return Vector3.DistanceSquared(place, camera.Position) < horizon * horizon;
    }

    static bool Sees(in Frustum frustum, MeshRenderer renderer)
    {
        var matrix = renderer.Transform.WorldMatrix;
        var bounds = renderer.Mesh!.Bounds;
        var scale = Math.Max(new Vector3(matrix.M11, matrix.M12, matrix.M13).Length(),
            Math.Max(new Vector3(matrix.M21, matrix.M22, matrix.M23).Length(), new Vector3(matrix.M31, matrix.M32, matrix.M33).Length()));
        return frustum.Touches(Vector3.Transform(bounds.Center, matrix), bounds.Size.Length() / 2 * scale);
    }

    bool IsOnStage(Node node) => _stage is null || node.IsIn(_stage);

    void Sort(int order, Node node, Vector3 center, SortedItem item)
    {
        if (IsOfThisWorld(_camera, center) && IsOnStage(node))
            Sorted.Add(item with { Order = order, Distance = Vector3.Dot(center - _camera.Position, _camera.Forward), Number = Sorted.Count });
    }

    void Forget()
    {
        foreach (var (renderer, seen) in _seen)
        {
            if (seen.Round == _round)
                continue;
            if (seen.Placement is { } placement)
                Resting.Remove(placement);
            _seen.Remove(renderer);
        }
    }

    public readonly record struct SortedItem(MeshRenderer? Mesh, WorldGraphic? Graphic, Canvas? Canvas)
    {
        public int Order { get; init; }
        public float Distance { get; init; }
        public int Number { get; init; }
    }

    sealed class Seen
    {
        public (int, int, int) State;
        public double ChangedAt;
        public Placement? Placement;
        public int Round;
    }
}
