using Game;

namespace Robot;

/// <summary>Measures how deep people on foot get into cars, and for how long.</summary>
public sealed class Bruises
{
    /// <summary>Metres from the middle of a person to the shoulder.</summary>
    const float Shoulder = .25f;

    /// <summary>How deep somebody has to be in a car until it can be seen, and until everybody would notice that he walks through it.</summary>
    const float Graze = .05f, Accident = 1;

    readonly Dictionary<string, (double Seconds, float Deepest)> _places = [];

    public float Deepest { get; private set; }
    public double Seconds { get; private set; }

    /// <summary>The places where it happened, the longest first.</summary>
    public IEnumerable<string> Places =>
        _places.OrderByDescending(place => place.Value.Seconds).Select(place => FormattableString.Invariant($"{place.Key}: {place.Value.Seconds:0.0} s, up to {place.Value.Deepest:0.00} m"));

    /// <summary>Measures one person and one car. True: it is an accident.</summary>
    public bool Look(CharacterInfo person, TrafficCar car, Site site, double seconds)
    {
        var depth = Shoulder - car.Kind.Distance(car.MovableTransform.Position, car.MovableTransform.Rotation, person.Transform.Position);
        if (depth <= Graze)
            return false;
        (Deepest, Seconds) = (Math.Max(Deepest, depth), Seconds + seconds);
        var offset = person.Transform.Position - site.Center;
        var place = FormattableString.Invariant($"{site.Plot.Business} {site.Plot.Side}, {person.State.CurrentValue} at {offset.X * site.ToRoad:0} {offset.Z:0}")
            + $", {car.CurrentRoadType} {car.CarMotionType}";
        var (longer, deepest) = _places.GetValueOrDefault(place);
        _places[place] = (longer + seconds, Math.Max(deepest, depth));
        return depth > Accident;
    }
}
