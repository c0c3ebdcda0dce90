using static Engine.Finish;

namespace Art;

/// <summary>The surfers' bus: a white belt line, many small windows, boards on the roof.</summary>
sealed class VanModel() : StockCarModel("van")
{
    protected override CarShape Shape => new()
    {
        HalfWidth = 1.04f, Length = (-2.25f, 2.25f), Belt = 1.1f, Roof = 2, Wedge = 0,
        Cabin = (-2.17f, 1.75f), Top = (-2.05f, 1.2f), WheelRadius = .41f, Axles = (-1.36f, 1.44f),
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Accent, (.05f, .22f), (.26f, .43f), (.47f, .64f), (.7f, .94f));
        car.Doors(.2f, 1.35f);
        var (mesh, (rear, nose)) = (car.Mesh, Shape.Length);
        mesh.Loft(
            [car.Outline(Shape.Belt - .22f, Shape.HalfWidth + .012f, rear - .032f, nose + .032f, .34f),
             car.Outline(Shape.Belt - .12f, Shape.HalfWidth + .002f, rear - .01f, nose + .01f, .34f)],
            [Paint(car.Accent)], Caps.None);
        Board(mesh, .38f, .5f, 0xFFC62E, 0xF2545B);
        Board(mesh, -.22f, .9f, 0x2FC4B2, 0xFFF3D6);
    }

    void Board(MeshBuilder mesh, float x, float z, Finish color, Finish stripe)
    {
        using (mesh.At(x, Shape.Roof + .04f, z, turn: 3))
        {
            mesh.Loft([Ring.Circle(0, .22f, 12, 4.6f), Ring.Circle(.08f, .26f, 12, 4.6f)], [Satin(color)], Caps.Top);
            mesh.Flat(Side.Lying(new(0, .09f, 0), .07f, 2.1f), stripe);
        }
    }
}
