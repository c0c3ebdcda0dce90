using System.Numerics;

namespace Stories;

/// <summary>The villain's chopper. It follows the roads without being part of the traffic, and leans into their bends.</summary>
sealed class Bike(IReadOnlyList<TravelPathParameter> road, Node frame, ParticleSystem exhaust) : Component
{
    /// <summary>Degrees that the bike leans for each degree that the road turns within two metres, and its limit.</summary>
    const float Lean = .5f, MostLean = 20;

    public static Bike Make(IReadOnlyList<TravelPathParameter> road)
    {
        var exhaust = Fx.Soot(.6f);
        var pipe = new Node("exhaust") { exhaust };
        pipe.Transform.LocalPosition = new(0, .6f, 1.6f);
        var frame = new Node("frame") { new MeshRenderer { Mesh = BikeModel.Mesh, Material = SignPainter.Material, Moves = true }, pipe };
        var bike = new Bike(road, frame, exhaust);
        _ = new Node("bike") { bike, new GroundShadow { Box = new(new(-.4f, 0, -1.9f), new(.4f, 1.1f, 1.4f)) }, frame };
        return bike;
    }

    public void Seat(SceneCharacter rider)
    {
        rider.Node.SetParent(frame);
        rider.TeleportTo(new(frame.Transform.ToWorld(BikeModel.Seat), frame.Transform.Rotation));
        rider.Act("Ride");
    }

    /// <summary>Hides the bike, with its rider.</summary>
    public void Hide() => Node.ActiveSelf = false;

    /// <param name="distance">Metres from the start of its road.</param>
    public void PlaceAt(float distance)
    {
        var pose = PoseAt(distance);
        Transform.SetPose(pose.Position, pose.Rotation);
        frame.Transform.LocalRotation = Quaternion.Identity;
    }

    public async Task Ride(float from, float to, float seconds, Ease pace, CancellationToken token)
    {
        exhaust.Play();
        await Tween.Between(from, to, seconds, distance =>
        {
            PlaceAt(distance);
            var turn = float.RadiansToDegrees(Vector3.Cross(PoseAt(distance - 1).Forward, PoseAt(distance + 1).Forward).Y);
            // The bike stands upright where it starts, and where it stops.
            var underway = Math.Min(1, Math.Min(distance - from, to - distance) / 2);
            frame.Transform.LocalRotation =
                Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(Math.Clamp(turn * Lean, -MostLean, MostLean) * underway));
        }).Ease(pace).Link(Node).Wait(token);
        exhaust.Stop();
        token.ThrowIfCancellationRequested();
    }

    Pose PoseAt(float distance)
    {
        var leg = 0;
        for (; leg + 1 < road.Count && distance > road[leg].Path.Length; leg++)
            distance -= road[leg].Path.Length;
        return new(road[leg].Path.PointAt(distance), road[leg].Path.RotationAt(distance));
    }
}
