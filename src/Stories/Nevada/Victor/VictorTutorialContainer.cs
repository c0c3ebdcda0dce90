using System.Numerics;

namespace Stories;

/// <summary>The stage of the villain's visit. He takes the customers' way, and stops at the front of the lot.</summary>
sealed class VictorTutorialContainer : Stage
{
    public const float RideTime = 3.8f;

    /// <summary>Metres that the villain is seen riding when he comes and when he leaves, and how far past the pump he stops.</summary>
    const float Approach = 34, Departure = 60, PastThePump = 6.2f;

    readonly float _stop;

    public VictorTutorialContainer(Studio studio, Site site) : base(studio, site)
    {
        var spot = site.Spots[0];
        _stop = site.Queue.Concat(spot.ToStation).Sum(leg => leg.Path.Length) + PastThePump;
        Bike = Add(Bike.Make([.. site.Queue, .. spot.ToStation, .. spot.FromStation]));
        Bike.PlaceAt(_stop - Approach);
        Victor = Add(Victor.Make());
        CameraTarget = Point(4, 7, 2.7f);
        // What June feels pops up beside the pump's eyes, or, in a window that lies, beside its smile. It must not cover them.
        Betsy = Point(Lying.IsNow ? 5.75f : 5.2f, 6.6f, .6f);
    }

    public Bike Bike { get; }
    public Victor Victor { get; }
    public Transform CameraTarget { get; }

    /// <summary>Betsy the pump, for the camera. She is seen over the heads of those who talk.</summary>
    public Transform Betsy { get; }

    public Pose HerosPlace => Mark(2, 8, 2.9f, 12);
    Pose VictorsPlace => Mark(3.5f, 8.9f, 2.4f, 13);

    public async Task ShowBadGuy(CancellationToken token)
    {
        Bike.Seat(Victor);
        Sounds.Play(Effects.Rev, CameraTarget.Position);
        await Bike.Ride(_stop - Approach, _stop, RideTime, Ease.OutSine, token);
        Fx.Play(Node, Fx.Dust(new(1.4f, .3f, 2), Color.Hex(0xB9AEC8)), Bike.Transform.Position);
        await Wait.Seconds(.3, token);
        Hop(Dismount);
    }

    public void ForceArrival()
    {
        Bike.PlaceAt(_stop);
        Dismount();
        Hero.TeleportTo(HerosPlace);
    }

    /// <summary>The villain gets onto his bike, leaves June in the exhaust, and rides off.</summary>
    public async Task HideBadGuy(CancellationToken token)
    {
        Hop(() => Bike.Seat(Victor));
        Sounds.Play(Effects.Rev, CameraTarget.Position);
        var exhaust = Add(Fx.Soot(1), Bike.Transform.ToWorld(new(0, .6f, 1.4f)));
        exhaust.StartSpeed = (3, 4.5f);
        exhaust.Transform.Rotation = Pose.Facing(exhaust.Transform.Position, HerosPlace.Position).Rotation * Rotations.Euler(72, 0);
        exhaust.Play();
        try
        {
            await Wait.Seconds(.7, token);
            Fx.Play(Node, Fx.Cloud(new(1.6f, 2, 1.4f)), HerosPlace.Position + Vector3.UnitY * 1.2f);
            await Wait.Seconds(.6, token);
        }
        finally
        {
            exhaust.Stop();
        }
        await Bike.Ride(_stop, _stop + Departure, 4, Ease.InQuad, token);
        Bike.Hide();
    }

    /// <summary>Puts somebody in a new place, to which he is seen jumping.</summary>
    void Hop(Action put)
    {
        var from = Pose.Of(Victor.Transform);
        put();
        var to = Pose.Of(Victor.Transform);
        _ = Tween.Between(0, 1, .35f, way => Victor.Transform.SetPose(
            Vector3.Lerp(from.Position, to.Position, way) + Vector3.UnitY * 2.4f * way * (1 - way), Quaternion.Slerp(from.Rotation, to.Rotation, way)), Victor.Transform)
            .Ease(Ease.Linear).Link(Victor.Node);
    }

    void Dismount()
    {
        Victor.Node.SetParent(Node);
        Victor.TeleportTo(VictorsPlace);
        Victor.Act(PlayerDialogueAnimation.CoolPose);
    }
}
