using System.Numerics;

namespace Events;

/// <summary>The money from the customer's bag comes out clean, and is hung up to dry before everybody's eyes.</summary>
sealed class DryingShow : ServiceShow
{
    /// <summary>Where the line hangs: metres from the middle of the lot to the south, over its floor, and to both sides.</summary>
    public const float Line = -2.4f, Height = 3.3f, Half = 5.1f;

    const int Bills = 2;

    /// <summary>What the customer came for.</summary>
    public static readonly Prop Bundle = new("clean money", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            Notes(mesh, new(side * .085f, -.02f, -.02f));
        Notes(mesh, new(0, .09f, -.02f));
    });

    static readonly Prop Note = new("bill", mesh => Bill(mesh, flat: false));

    readonly Node[] _bills = [.. Enumerable.Range(0, Bills).Select(_ => Note.Moving())];

    /// <summary>The line, on which a few bills always hang.</summary>
    public static void Rope(Lot lot)
    {
        var mesh = lot.Mesh;
        using (lot.At(0, Line))
        {
            mesh.Tube([.. Enumerable.Range(-4, 9).Select(i => i * Half / 4).Select(x => new Vector3(x, At(x), 0))], .03f, 0xFFF1DC, sides: 4);
            for (var gap = -1; gap <= 1; gap++)
                using (mesh.At(Parking.Line(gap) * lot.ToRoad, At(Parking.Line(gap))))
                    Bill(mesh, flat: false);
        }
    }

    /// <summary>A bill that hangs from the middle of its upper edge, or lies flat.</summary>
    public static void Bill(MeshBuilder mesh, bool flat)
    {
        using (mesh.At(pitch: flat ? -90 : 0))
            mesh.Box(new(0, -.5f, 0), new(.86f, .5f, .05f), 0x5CC76A, 0).Box(new(0, -.4f, .02f), new(.3f, .3f, .03f), 0xD9FFD0, 0);
    }

    static void Notes(MeshBuilder mesh, Vector3 place) =>
        mesh.Box(place, new(.16f, .1f, .26f), 0x5CC76A, .006f).Box(place, new(.164f, .104f, .08f), 0xFFF1DC, 0);

    protected override void Build()
    {
        foreach (var (i, bill) in _bills.Index())
        {
            var x = Bay.X + (i - .5f) * .94f;
            Node.Add(bill);
            bill.Transform.LocalPosition = Lot(x, At(x), Line);
            (bill.Transform.Rotation, bill.ActiveSelf) = (Quaternion.Identity, false);
        }
    }

    public override void Begin(Service service)
    {
        foreach (var (i, bill) in _bills.Index())
            _ = new Sequence(bill).Interval(service.Duration * (i + .6f) / (Bills + 1)).Call(() => bill.ActiveSelf = true).Append(bill.PunchScale(.5f, .4f, 5)).Link(Node);
    }

    public override void End(Service service)
    {
        foreach (var bill in _bills)
            bill.ActiveSelf = false;
        Fx.Play(Node, Fx.Fountain(Icon.Money, 4, .8f), Site.At(Bay.X, Line, Height));
    }

    /// <summary>The height of the line, which sags in its middle.</summary>
    static float At(float x) => Height - .5f * (1 - x * x / (Half * Half));
}
