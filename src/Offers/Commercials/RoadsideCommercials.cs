using R3;

namespace Offers;

/// <summary>Sends trucks past the player that advertise the highway's own businesses, if a server has switched them on and he hasn't paid for peace.</summary>
sealed class RoadsideCommercials(MRemoteConfig remote, MAds ads, ICurrentLevel current, TimeScaleService time, Linker level)
{
    /// <summary>Seconds between two of them.</summary>
    static readonly (float Shortest, float Longest) Pause = (40, 90);

    public void OnAwake()
    {
        if (remote.GetBooleanValue("roadside_commercials") && current.Level.Node.Get<SideLaneTraffic>() is { } lanes)
            Drive(lanes).Detach();
    }

    async Task Drive(SideLaneTraffic lanes)
    {
        while (true)
        {
            await time.ScaledDelay(Runtime.Current.Random.Range(Pause.Shortest, Pause.Longest), level.Token);
            if (!ads.AreAdsDisabled)
                lanes.RequestAdTruck(CarsConfig.AdTruck, Paste);
        }
    }

    /// <summary>Over the truck's usual poster, until it has left.</summary>
    static void Paste(TrafficCar truck)
    {
        var picture = RoadsidePosters.All.RandomElement()!;
        var poster = new Node(picture.Name) { new MeshRenderer { Mesh = picture, Material = SignPainter.Material, CastsShadow = false, Moves = true } };
        truck.FakeCar.Body.Node.Add(poster);
        truck.RoadEnded.Take(1).Subscribe(_ => poster.Destroy());
    }
}
