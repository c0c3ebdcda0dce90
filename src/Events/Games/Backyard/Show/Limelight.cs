using System.Numerics;

namespace Events;

/// <summary>Shows a find in the air, in front of everything else in the garden.</summary>
sealed class Limelight : Component
{
    const float Height = 1.5f;

    /// <summary>Turns a find from the ground towards the player.</summary>
    static readonly Quaternion Facing = Rotations.Euler(-62, 0);

    readonly Node _air = new("air");
    readonly Group _sun = Make("sun", new Group { BlocksTaps = false, Alpha = 0 }).At(Corner.Center);

    public Limelight() => View = Make("air", new ModelView(_air) { Lighting = Garden.Sunday, Detail = 1, IsLively = true }).Fill();

    /// <summary>Shows the find alone, from the garden's camera. It lies above all that is drawn over the garden.</summary>
    public ModelView View { get; }

    /// <summary>The place of the last find, in the middle of the light.</summary>
    public Node Spot => _sun.Node;

    protected override void OnCreate()
    {
        var rays = new Kit().Icon(Surfaces.Rays(0xFFF3B0, 1000, 16), 1000).At(Corner.Center);
        rays.Alpha = .4f;
        Node.Add(_sun.With(new Kit().Icon(Surfaces.Halo(0xFFF6C8), 900).At(Corner.Center), rays).Node);
        View.Node.ActiveSelf = false;
    }

    /// <summary>Lets the find rise, and turn once in the sun.</summary>
    public async Task Raise(Node find, GardenSight sight, float near, CancellationToken token)
    {
        var (size, from, lying) = (find.Transform.LocalScale.X, find.Transform.LocalPosition, find.Transform.LocalRotation);
        // Large things need room to turn.
        var to = new Vector3(from.X * .55f, Height, from.Z * .7f);
        View.Node.ActiveSelf = true;
        _air.Add(find);
        find.Transform.LocalScale = new(size);
        _sun.At(Corner.Center, sight.Seen(to).X, sight.Seen(to).Y).Rect.LocalScale = new(near);
        _ = _sun.FadeTo(.7f, .5f).Unscaled().Link(Node);
        _ = _sun.TurnTo(new(0, 0, 30), 1.6f).From(default).Ease(Ease.Linear).Unscaled().Link(Node);
        await Tween.Between(0, 1, 1.1f, share =>
        {
            find.Transform.LocalPosition = Vector3.Lerp(from, to, share);
            find.Transform.LocalRotation = Rotations.Yaw(share * 360) * Quaternion.Slerp(lying, Facing, Math.Min(1, share * 2));
        }, find.Transform).Ease(Ease.OutBackBy(.8)).Unscaled().Link(Node).Wait(token);
        await Wait.UnscaledSeconds(.15, token);
        _ = _sun.FadeTo(0, .25f).Unscaled().Link(Node);
    }

    /// <param name="size">The width of a cell at the place to which it flies, in metres.</param>
    public async Task Send(Node find, Vector3 to, float size, CancellationToken token)
    {
        _ = find.ScaleTo(size, .55f).Ease(Ease.InQuad).Unscaled().Link(Node);
        await find.MoveLocalTo(to, .55f).Ease(Ease.InBackBy(.9)).Unscaled().Link(Node).Wait(token);
    }

    /// <summary>Removes the find, wherever it is.</summary>
    public void Drop(Node find)
    {
        find.ActiveSelf = false;
        find.Destroy();
        if (_air.Children.Any(other => other.ActiveSelf))
            return;
        _sun.KillTweens();
        _sun.Alpha = 0;
        View.Node.ActiveSelf = false;
    }
}
