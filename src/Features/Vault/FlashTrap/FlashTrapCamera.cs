using System.Numerics;

namespace Features;

/// <summary>The speed camera as it stands beside the road.</summary>
sealed class FlashTrapCamera(Node body, Level level) : Component
{
    /// <summary>Metres along the road within which a car is seen, and beyond which it has left; and metres to each side of the camera.</summary>
    const float Reach = 3.5f, Gone = 12, Width = 7;

    static readonly Vector3 Lens = new(0, 1.9f, 0);

    bool _isShown;

    public static FlashTrapCamera Create(Level level)
    {
        var mesh = new MeshBuilder();
        using (mesh.At(y: 1.62f, scale: 1.3f))
            Keepsakes.BuildFlashTrap(mesh);
        var body = new Node("camera") { new MeshRenderer { Mesh = mesh.Build("speed camera"), Material = SignPainter.Material, Moves = true } };
        // Turned so that both the drivers and the player see its front.
        body.Transform.LocalRotation = Rotations.Yaw(205);
        var camera = new FlashTrapCamera(body, level);
        var clickable = new MouseClickableObject(RaycastPriority.FlashTrap);
        var node = new Node("flash trap") { camera, body, new Node("tap") { clickable, new BoxCollider { Center = new(0, 1.3f, 0), Size = new(2, 3, 2) } } };
        clickable.PointerUpped += () => body.PunchScale(.25f, .4f, 5).Link(node);
        var (place, turn) = level.Map.Anchors.FlashTrap;
        node.Transform.SetPose(place, turn);
        node.ActiveSelf = false;
        level.Node.Add(node);
        return camera;
    }

    /// <summary>Whether something drives past the camera at this place.</summary>
    public bool Sees(Vector3 place) => IsWithin(place, Reach);
    public bool IsNear(Vector3 place) => IsWithin(place, Gone);

    public void Show(bool isShown)
    {
        if (_isShown == isShown)
            return;
        _isShown = isShown;
        Node.ActiveSelf = true;
        body.Transform.KillTweens();
        Fx.Play(level.Node, Fx.Dust(new(1.6f, .4f, 1.6f), Color.Hex(0xF2DCB8)), Transform.Position);
        if (isShown)
            body.ScaleTo(1, .4f).From(new Vector3(.2f)).Ease(Ease.OutBackBy(3)).Link(Node);
        else
            body.ScaleTo(.2f, .25f).Ease(Ease.InSine).Link(Node).OnComplete(() => Node.ActiveSelf = false);
    }

    public void Flash()
    {
        if (!Runtime.Current.Display.IsWatched)
            return;
        Fx.Play(level.Node, Fx.Pop(Surfaces.Halo(0xFFFFFF), 4.5f, speed: 0), Transform.Position + Lens);
        body.PunchScale(.08f, .2f, 3).Link(Node);
    }

    bool IsWithin(Vector3 place, float along) =>
        MathF.Abs(place.Z - Transform.Position.Z) <= along && MathF.Abs(place.X - Transform.Position.X) <= Width;
}
