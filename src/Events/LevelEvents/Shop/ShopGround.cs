using System.Numerics;

namespace Events;

/// <summary>
/// The ground before the boxes, where the second host stands and lifts up the free chest. In a wide landscape window, the first host stands behind
/// him.
/// </summary>
sealed class ShopGround : Component
{
    /// <summary>The ledge behind the second host: its height, and where it begins.</summary>
    public const float Ledge = 2.3f, Front = -1.7f;

    /// <summary>Where the second host stands.</summary>
    public static readonly Vector3 Place = new(-.5f, 0, 4.1f);

    const float Distance = 22, Pitch = 13, Size = 1.8f, Chest = .38f;

    /// <summary>The width in canvas units that the host and his speech bubble need side by side.</summary>
    const float Narrow = 1100;

    /// <summary>Canvas units of a metre.</summary>
    const float Metre = 132, MetreLying = 150;

    static readonly Clip Lift = Actor.Play("lift", 1, false, _ => new()
    {
        Head = new(2, 4, 3), RightHand = new(.16f, .92f, .06f), LeftHand = new(.16f, .92f, .06f), RightFist = (.2f, .2f), LeftFist = (.2f, .2f), Elbows = (.6f, .6f),
    });

    readonly ModelView _view;
    readonly Node _seller, _source;
    readonly Image _remark;
    readonly float _head;

    /// <param name="source">The node from which the chest's rewards fly. It is moved to the chest.</param>
    public ShopGround(LevelEvent live, Node source, Image remark)
    {
        var place = live.Shop;
        (_source, _remark, _head) = (source, remark, Size * (1.62f - 1.55f * place.Sunk));
        Crate = Stages.Model($"{live.Id} catch", mesh =>
        {
            live.FreeChest.GetBoxData().Look.Model.BuildClosed(mesh);
            place.Catch(mesh);
        }).Placed(0, _head, .1f, Chest, 5);
        var giver = new Node("giver") { Holder(live.Hosts[1], -1.55f * place.Sunk * Size), Crate }.Placed(Place.X, Place.Y, Place.Z);
        _seller = new Kit().Actor(live.Hosts[0], new(-3.6f, Ledge, Front - 1.2f), 166, Size, "Explain", live.Hosts[0].Mood);
        _view = Make("view", new ModelView(new("shop") { place.Ground(), _seller, new Node("afloat") { giver }.Floating(.05f, 3.4f) })
        {
            Pitch = Pitch, LargestDetailed = 1536, Lighting = place.Light, IsLively = true,
        }).Fill();
    }

    public Node Crate { get; }

    protected override void OnCreate() => Node.With(_view, _source, _remark);
    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var lies = Lying.IsNow;
        var metre = lies ? MetreLying : Metre;
        _view.Open(Rect.Size / metre, Distance);
        // In a narrow window, the host stands further aside, to leave room for his speech bubble.
        var isNarrow = Rect.Width < Narrow;
        _view.Middle = new(isNarrow ? .45f : 0, 0, 0);
        _remark.Rect.LocalScale = new(isNarrow ? .76f : 1);
        // The ledge is the floor of the boxes. In a landscape window, there is sky above it.
        var ledge = lies ? Rect.Height * .06f : Rect.Height / 2 - 26;
        for (var step = 0; step < 4; step++)
            _view.Middle += new Vector3(0, (_view.Seen(new(0, Ledge, Front)).Y - ledge) / metre, 0);
        _seller.ActiveSelf = lies && Lying.Folds;
        var head = Place + new Vector3(0, _head + .6f, 0);
        _source.On(_view, head);
        _remark.On(_view, head, isNarrow ? 330 : 419, -64);
    }

    /// <summary>The second host, without his hat, since he holds the chest over his head.</summary>
    static Node Holder(PersonLook look, float y)
    {
        var holder = new Node(look.Name) { new Figure(look with { Hat = null }, fine: true).Build(), new FaceEmotionController(), new BlinkController() };
        Lift.Freeze(holder, 0);
        holder.Require<FaceEmotionController>().SetEmotionImmediate(look.Mood.Id);
        return holder.Placed(0, y, 0, 178, Size);
    }
}
