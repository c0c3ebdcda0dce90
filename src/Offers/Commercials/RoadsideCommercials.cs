using R3;

namespace Offers;

/// <summary>Trucks and billboards that advertise the highway's own businesses, if a server has switched them on and the player hasn't paid for peace.</summary>
sealed class RoadsideCommercials(MRemoteConfig remote, MAds ads, ICurrentLevel current, TimeScaleService time, Linker level)
{
    /// <summary>Seconds between two commercials.</summary>
    static readonly (float Shortest, float Longest) Pause = (40, 90);

    public void OnAwake()
    {
        if (!remote.GetBooleanValue("roadside_commercials"))
            return;
        if (current.Level.Node.Get<SideLaneTraffic>() is { } lanes)
            Drive(lanes).Detach();
        foreach (var sight in current.Level.Plan.Sights.Where(sight => sight.Prop.Name == "billboard"))
            Hang(sight).Detach();
    }

    async Task Drive(SideLaneTraffic lanes)
    {
        while (true)
        {
            await NextTime(level.Token);
            if (!ads.AreAdsDisabled)
                lanes.RequestAdTruck(CarsConfig.AdTruck, truck =>
                    // Covers the truck's usual poster until the truck has left.
                    Show(Paste(RoadsidePosters.OnTrucks, truck.FakeCar.Body.Node), token => truck.RoadEnded.FirstAsync(token)).Detach());
        }
    }

    /// <summary>Covers the billboard with a commercial, another one each time, and in between shows what usually stands there.</summary>
    async Task Hang(Sight billboard)
    {
        while (true)
        {
            await NextTime(level.Token);
            if (ads.AreAdsDisabled)
                continue;
            var poster = Paste(RoadsidePosters.OnBillboards, current.Level.Node);
            poster.Transform.SetPose(billboard.PlaceOn(current.Level.Map), Rotations.Yaw(billboard.Turn));
            poster.Transform.LocalScale = new(billboard.Scale);
            await Show(poster, NextTime);
        }
    }

    /// <summary>Takes the poster down when its time is over, or at once when the player buys peace from commercials.</summary>
    async Task Show(Node poster, Func<CancellationToken, Task> untilOver)
    {
        await Flow.Race(level.Token, untilOver, token => Wait.Until(() => ads.AreAdsDisabled, token));
        poster.Destroy();
    }

    Task NextTime(CancellationToken token) => time.ScaledDelay(Runtime.Current.Random.Range(Pause.Shortest, Pause.Longest), token);

    static Node Paste(IReadOnlyList<Mesh> posters, Node on)
    {
        var picture = posters.RandomElement()!;
        var poster = new Node(picture.Name) { new MeshRenderer { Mesh = picture, Material = SignPainter.Material, CastsShadow = false, Moves = true } };
        on.Add(poster);
        return poster;
    }
}
