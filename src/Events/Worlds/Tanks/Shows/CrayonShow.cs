using System.Numerics;

namespace Events;

/// <summary>A crayon scribbles over the tank, which leaves in another colour.</summary>
sealed class CrayonShow : ServiceShow
{
    const float Above = 1.9f, Reach = .9f, Stroke = .22f;

    static readonly CarSubtype[] Colors = [CarSubtype.Red, CarSubtype.Blue, CarSubtype.Yellow, CarSubtype.Green, CarSubtype.Orange, CarSubtype.Pink];

    Node _crayon;
    Tween? _scribbles;

    protected override void Build()
    {
        // The crayon writes with its tip, so it stands upside down.
        var wax = Toy.All[Station.Index * 2 % Toy.All.Length];
        Node.Add(_crayon = new Node("crayon") { Part("wax", mesh =>
        {
            using (mesh.At(pitch: 180))
                mesh.Crayon(0, 0, wax, 2.6f, .3f);
        }, new(0, 2.6f, 0)) });
        _crayon.ActiveSelf = false;
    }

    public override void Begin(Service service)
    {
        _crayon.ActiveSelf = true;
        _crayon.Transform.LocalPosition = new(-Reach, Above, -1.2f);
        var scribbles = new Sequence(_crayon);
        for (var i = 1; i <= 8; i++)
        {
            var end = new Vector3(i % 2 == 0 ? -Reach : Reach, Above - i % 2 * .2f, (i < 5 ? i : 8 - i) * .6f - 1.2f);
            scribbles.Append(_crayon.MoveLocalTo(end, Stroke).Ease(Ease.InOutSine));
        }
        _scribbles = scribbles.Forever().Link(Node);
    }

    public override void End(Service service)
    {
        _scribbles?.Kill();
        _crayon.ActiveSelf = false;
        service.Car.Recolorer.SetColor(Array.FindAll(Colors, color => color != service.Car.Recolorer.CurrentColor).RandomElement());
        _ = service.Car.FakeCar.Body.PunchScale(.12f, .5f, 7).Link(service.Car.Node);
    }
}
