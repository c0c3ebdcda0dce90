using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A patch pocket. Its buttons are the stock: with each purchase one comes off, and its thread stays.</summary>
sealed class Pocket(Finish trim) : Component
{
    const float Width = 2.74f, Height = 1.78f;

    static readonly MeshShelf<(Finish, int, int, GoodState)> Meshes = new();

    static readonly Sign Front = SignPainter.Paint(2.4f, 1.58f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 240, 158), 0xFFF0D6);
        canvas.Line(Shape.Path("M9 14 V104 Q12 144 52 148 H188 Q228 144 231 104 V14"), 4.5f, 0xE0646A, 13, 8);
    }, fillsScreen: true);

    readonly MeshRenderer _cloth = new() { Material = SignPainter.Material };
    readonly Node _good = new("good");

    /// <param name="good">Null hides the pocket.</param>
    public void Show(ExchangeGood? good)
    {
        _cloth.Mesh = good is null ? null : Meshes.Get((trim, good.Left, good.Stock, good.State), () => Build(good));
        _good.DestroyChildren();
        if (good is not null && good.State != GoodState.Gone && PocketGoods.Of(good.Reward) is { } model)
            _good.Add(model);
    }

    protected override void OnCreate()
    {
        Node.Add(_cloth);
        Node.Add(_good);
    }

    Mesh Build(ExchangeGood good)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        var isOpen = good.State is GoodState.OnSale or GoodState.OneMore;
        var (cloth, edge) = isOpen ? (0xFFF6E6, trim) : (0xB9A2C0, (Finish)0x6A5A94);
        const float half = Width / 2;
        mesh.Extrude(
            [
                new(-half, .04f), new(half, .04f), new(half - .05f, .4f - Height), new(half - .2f, .12f - Height), new(half - .5f, -Height),
                new(.5f - half, -Height), new(.2f - half, .12f - Height), new(.05f - half, .4f - Height),
            ],
            -.9f, .36f, cloth, .14f);
        mesh.Picture(Side.Upright(new(0, .1f - Height, .367f), Width - .34f, Height - .2f), Front.UpperLeft, Front.LowerRight, isOpen ? 0xFFFFFF : 0xB8ACC8);
        mesh.Box(new(0, -.3f, 0), new(Width + .1f, .42f, .9f), edge, .1f);
        if (good.State == GoodState.Gone)
            SewUp(mesh);
        else
            for (var i = 0; i < good.Stock; i++)
            {
                var place = new Vector3((i - (good.Stock - 1) / 2f) * Math.Min(.42f, 2.3f / good.Stock), -.09f, .47f);
                if (i < good.Left || good.State == GoodState.Locked)
                    Button(mesh, place);
                else
                    Thread(mesh, place, edge);
            }
        return mesh.Build("pocket");
    }

    static void Button(MeshBuilder mesh, Vector3 place)
    {
        using (mesh.Facing(place.X, place.Y, place.Z))
            mesh.Lathe(default, [(.155f, -.03f), (.165f, .03f), (.125f, .07f), (.09f, .03f)], [Satin(0xFFD23A), Satin(0xFFD23A), Satin(0xFFF0A0)], 22, cap: 0xE89A1E);
    }

    static void Thread(MeshBuilder mesh, Vector3 place, Finish edge)
    {
        using (mesh.Facing(place.X, place.Y, place.Z - .02f))
            mesh.Cylinder(new(0, -.02f, 0), .13f, .03f, edge.Shade(.5f), sides: 20, bevel: 0);
        mesh.Tube([place + new Vector3(-.03f, .02f, 0), place + new Vector3(.03f, -.03f, .03f), place + new Vector3(.05f, -.16f, .04f), place + new Vector3(.11f, -.22f, .04f)], .022f, 0xFFF6E4);
    }

    static void SewUp(MeshBuilder mesh)
    {
        for (var i = -3; i <= 3; i++)
            foreach (var lean in new[] { -.12f, .12f })
                mesh.Tube([new(i * .36f - lean, -.26f, .48f), new(i * .36f + lean, .08f, .48f)], .035f, 0xFFF6E4);
    }
}
