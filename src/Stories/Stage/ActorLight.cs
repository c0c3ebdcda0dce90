using System.Numerics;

namespace Stories;

/// <summary>
/// Lights the stage apart from the place, as films do, or the night would swallow the actors. Who is among the pumps stays in
/// the light of the place, since there things stand before him.
/// </summary>
sealed class ActorLight(Camera camera, Site site) : Component
{
    /// <summary>The glow of a place where it is dark.</summary>
    public const float Night = 2;

    const int Lit = 9;

    readonly Camera _light = new()
    {
        Backdrop = Backdrop.None, Order = 1, Layers = 1u << Lit, Lighting = new()
        {
            ToSun = new(-.3f, .9f, .9f), Sun = new Vector3(1, .88f, .78f) * 2.3f, Sky = new Vector3(.4f, .42f, 1) * .75f,
            Bounce = new Vector3(1, .34f, .72f) * .5f, Rim = 1.3f, HazeAmount = 0, ContactShadows = false,
        },
    };

    protected override void OnEnable()
    {
        Node.Add(new Node("actors' light") { _light });
        Own(Runtime.Current.Loop.On(Phase.BeforeDraw, Follow, nameof(ActorLight)));
    }

    /// <summary>When the picture is out of focus, the actors are too.</summary>
    void Follow()
    {
        foreach (var part in Node.Children)
        {
            var layer = IsOnLot(part.Transform.Position) ? 0 : Lit;
            if (part.Layer != layer || layer == Lit)
                foreach (var node in part.SelfAndDescendants())
                    node.Layer = layer;
        }
        _light.Enabled = camera is { Enabled: true, Blur: 0 };
        _light.Lens = camera.Lens;
        _light.Transform.SetPose(camera.Transform.Position, camera.Transform.Rotation);
    }

    bool IsOnLot(Vector3 place)
    {
        var (x, z) = (place.X - site.Center.X, place.Z - site.Center.Z);
        return MathF.Abs(x) < Lot.Width / 2 && z is > -Lot.Back and < Lot.Front;
    }
}
