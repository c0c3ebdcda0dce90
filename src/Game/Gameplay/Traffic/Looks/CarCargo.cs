using System.Numerics;

namespace Game;

/// <summary>What a car has on its roof: the boxes that its driver brings, or what he has bought.</summary>
public sealed class CarCargo(TrafficCar car) : Component
{
    static readonly Prop Box = new("box", mesh => mesh
        .Box(default, new(.95f, .62f, .72f), 0xE8B66E, .05f).Box(default, new(.18f, .635f, .735f), 0xFFF0CE, .01f));

    /// <summary>How much larger things are on a roof than in the hands of a driver, who couldn't see over them.</summary>
    const float Unpacked = 3;

    static readonly (float Y, float Z, float Turn)[] Pile = [(0, .75f, 8), (0, -.05f, -6), (.62f, .35f, 20)];

    readonly Stack<Node> _items = [];
    ICurrentLevel _level;

    /// <summary>Where things are put.</summary>
    public Vector3 Roof => car.Kind.Model.Rack ?? new(0, car.Kind.Height, 0);

    public int Count => _items.Count;

    public void Construct(ICurrentLevel level) => _level = level;

    /// <summary>At least one box for a business to which drivers bring things.</summary>
    public void Load(StationType station)
    {
        if (Count == 0 && _level.Level.IsDressed && ServiceKind.Of(station).Errand is { Coming: WalkStyle.Carry })
            for (var boxes = Runtime.Current.Random.Range(0, Pile.Length); boxes >= 0; boxes--)
                AddBox();
    }

    /// <summary>Does nothing when the roof is full.</summary>
    /// <param name="gain">What the driver brings from the business. None: a box.</param>
    public void AddBox(Prop? gain = null)
    {
        if (Count == Pile.Length || !_level.Level.IsDressed)
            return;
        var (box, (y, z, turn)) = ((gain ?? Box).Moving(), Pile[Count]);
        (box.Transform.LocalRotation, box.Transform.LocalScale) = (Rotations.Yaw(turn), new(gain is null ? 1 : Unpacked));
        AttachItem(box, new(0, y, z));
    }

    /// <summary>Puts a thing on the roof. It rides along until the car has left the level.</summary>
    public void AttachItem(Node item, Vector3 offset = default)
    {
        item.SetParent(Node, Keep.Local);
        item.Transform.LocalPosition = Roof + offset;
        _items.Push(item);
    }

    /// <summary>Takes the topmost thing off, if there is one.</summary>
    public void ReleaseItem()
    {
        if (_items.TryPop(out var item))
            item.Destroy();
    }

    /// <summary>Called when the visit is over. A scene may hide the car before.</summary>
    internal void Unload()
    {
        while (Count > 0)
            ReleaseItem();
    }
}
