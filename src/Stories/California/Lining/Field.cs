using System.Numerics;

namespace Stories;

/// <summary>The oil field, where the great pump has waited forty years for its hat. Disposing it clears the field.</summary>
sealed class Field : IDisposable
{
    readonly Stage _stage;
    readonly Node _pump;
    readonly List<Node> _things = [];

    public Field(Stage stage)
    {
        (_stage, View) = (stage, stage.Vista(13, 14, yaw: 6));
        _pump = Put(View.Put(new("pump") { BringTheHatSights.GreatBeam.Moving().At(-21, .4f) }, .3f, -14, size: .68f, height: 5));
        Put(View.Put(GreatMeal.Welcome.Standing(), -3.75f, -13.5f, 6));
    }

    public Vista View { get; }

    /// <summary>The lots, the pump and the pancakes that otherwise stand in the field.</summary>
    public static bool IsInTheWay(Node thing) => thing.Name is "closed place" or "pancakes" || thing.Name == BringTheHatSights.GreatPump.Name || thing.Get<BuildingView>()?.Site.Plot.Side == RoadSide.East;

    /// <summary>The pump swallows: its cheeks grow, its eyes meet, and there is one long second without a sound.</summary>
    public async Task Swallow(CancellationToken token)
    {
        var face = GreatMeal.Swallowed.Moving();
        _pump.Add(face);
        _ = face.ScaleTo(1, 1.1f).From(new Vector3(.8f, .8f, .7f)).Ease(Ease.OutElastic).Link(face);
        await Wait.Seconds(1.2, token);
        await _pump.PunchPosition(new Vector3(0, .7f, 0), .7f, 6).Link(_pump).Wait(token);
    }

    /// <summary>Switches on the siren, and lights that pulse with it.</summary>
    public void Alarm()
    {
        _stage.Sounds.Play(Effects.Siren, View.At(0, 0));
        foreach (var (x, z) in new[] { (-1.95f, -13.8f), (3.5f, -5.5f) })
            Put(View.Put(Beacon.Make(), x, z));
    }

    /// <summary>The pump spouts oil and syrup out of its ears, over everybody.</summary>
    public void Spout()
    {
        _pump.Add(GreatMeal.Spout.Moving().At(0, .2f, .6f));
        foreach (var isSyrup in new[] { true, false })
            Put(_stage.Put(new("rain") { GreatMeal.Rain(isSyrup) }, View.Mark(0, 0)));
        foreach (var x in new[] { -5.5f, 5 })
        {
            Put(View.Put(new("gusher") { Fx.Gusher().Always() }, x * 1.4f, -22, size: .6f));
            Fx.Play(_stage.Node, Fx.Explosion(), View.At(x, -16, 3));
        }
        _stage.Sounds.Play(Effects.Boom, _pump.Transform.Position);
        _stage.Sounds.Play(Effects.Water, View.At(0, 0));
    }

    /// <summary>June's foam head flies off, and she is seen.</summary>
    public void Behead(Hero june)
    {
        var head = Put(View.Put(Foam.Loose(), -.6f, 3.2f, 180, Physique.Scale, 2.2f));
        june.ChangeInto(Cast.JuneUnmasked);
        _ = new Sequence(head).Link(head)
            .Append(head.MoveTo(View.At(-.2f, 2.8f, 4.1f), .7f).Ease(Ease.OutQuad))
            .Append(head.MoveTo(View.At(.4f, 4, .55f), .8f).Ease(Ease.InQuad));
    }

    public void Dispose() => _things.ForEach(thing => thing.Destroy());

    Node Put(Node thing)
    {
        _things.Add(thing);
        return thing;
    }
}
