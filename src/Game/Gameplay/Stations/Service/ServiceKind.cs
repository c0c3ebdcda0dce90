using System.Numerics;

namespace Game;

/// <summary>How a kind of business serves its visitors.</summary>
/// <param name="Icon">Tells on the bar what is going on.</param>
/// <param name="Work">What the worker does, as a trigger of the animator.</param>
public sealed partial record ServiceKind(Sprite Icon, string Work)
{
    /// <summary>What drivers do on foot, in businesses where they leave their cars.</summary>
    public Errand? Errand { get; init; }

    /// <summary>
    /// Where each worker stands in the gap between two cars: metres south of the middle of the gap, which hardly any car swings across.
    /// Two workers share the gap in the very middle. Chargers fill the gaps, so workers stay on their side towards the house, or they would
    /// have to walk around all cars. Where drivers leave their cars, workers wait at the door instead.
    /// </summary>
    public IReadOnlyList<float> Posts { get; init; } = [.25f, -.25f, -.25f, -.25f];

    /// <summary>All that moves besides the people.</summary>
    public Func<ServiceShow>? Show { get; init; }

    /// <summary>The tool that hangs beside the pump that the player holds.</summary>
    public Trinket Tool
    {
        get => field ?? Work switch
        {
            "ProcessGas" => TradeTools.Nozzle,
            "ProcessWash" or "Wring" => TradeTools.Sponge,
            "Hammer" => TradeTools.Wrench,
            "Serve" => TradeTools.Ketchup,
            "UsePhone" => TradeTools.Telephone,
            _ => TradeTools.Bell,
        };
        init;
    }

    /// <summary>What the emblem on the roof does meanwhile.</summary>
    public EmblemAct Emblem { get; init; } = new(EmblemAct.Hop);

    /// <summary>Heard when a service begins.</summary>
    public SoundRecipe? Sound { get; init; }

    public Vector3 WorkerPoint(WaystallStation station)
    {
        var site = station.Building.Site;
        if (Errand is { } errand)
            return errand.Post(site, station.Index);
        var bay = site.Parking.Bays[station.Index];
        return site.At(bay.X - MathF.Sign(bay.X) * bay.Width / 2, bay.Z + Posts[station.Index]);
    }
}
