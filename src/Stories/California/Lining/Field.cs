using System.Numerics;

namespace Stories;

/// <summary>The oil field, where the great pump has waited forty years for its hat.</summary>
sealed class Field
{
    readonly Stage _stage;
    readonly Node _pump;

    public Field(Stage stage)
    {
        (_stage, View) = (stage, stage.Vista(13, 14, yaw: 6));
        _pump = View.Put(new("pump") { BringTheHatSights.GreatBeam.Moving().At(-21, .4f) }, .3f, -14, size: .68f, height: 5.55f);
        View.Put(GreatMeal.Welcome.Standing(), -3.75f, -13.5f, 6);
    }

    public Vista View { get; }

    /// <summary>The lots and the pump that stand there otherwise.</summary>
    public static bool IsInTheWay(Node thing) => thing.Name == BringTheHatSights.GreatPump.Name || thing.Get<BuildingView>()?.Site.Number is 0 or 3;

    /// <summary>Its cheeks grow, its eyes meet, and then there is one long second without a sound.</summary>
    public async Task Swallow(CancellationToken token)
    {
        var face = GreatMeal.Swallowed.Moving();
        _pump.Add(face);
        _ = face.ScaleTo(1, 1.1f).From(new Vector3(.8f, .8f, .7f)).Ease(Ease.OutElastic).Link(face);
        await Wait.Seconds(1.2, token);
        await _pump.PunchPosition(new Vector3(0, .7f, 0), .7f, 6).Link(_pump).Wait(token);
    }

    /// <summary>By way of the ears, and over everybody.</summary>
    public void Spout()
    {
        _pump.Add(GreatMeal.Spout.Moving().At(0, .2f, .6f));
        foreach (var isSyrup in new[] { true, false })
            _stage.Node.Add(new Node("rain") { GreatMeal.Rain(isSyrup) }.At(View.At(0, 0).X, 0, View.At(0, 0).Z));
        _stage.Sounds.Play(Effects.Boom, _pump.Transform.Position);
        _stage.Sounds.Play(Effects.Water, View.At(0, 0));
    }
}
