namespace Art;

partial class Tool
{
    static readonly Finish Steel = Finish.Satin(0xC9CFD8), Rubber = 0x2E3244, Wood = 0xB9773F, Red = Finish.Satin(0xE8392F);

    static Tool Nozzle() => new(mesh => mesh
        .Box(new(0, -.06f, -.01f), new(.05f, .1f, .1f), Red, .015f)
        .Tube([new(0, -.05f, 0), new(0, -.15f, -.02f), new(0, -.24f, .02f)], .018f, Steel)
        .Tube([new(0, .02f, .02f), new(0, .03f, .12f), new(0, -.1f, .24f)], .02f, Rubber));

    static Tool Sponge() => new(mesh => mesh.Box(new(-.02f, -.15f, 0), new(.12f, .07f, .16f), 0xFFD23F, .025f).Box(new(-.02f, -.17f, 0),
        new(.12f, .03f, .16f), 0x6BAA5C, .01f));

    static Tool Hammer() => new(mesh =>
    {
        mesh.Tube([new(0, 0, .08f), new(0, 0, -.22f)], .018f, Wood);
        mesh.Box(new(0, -.07f, -.22f), new(.06f, .14f, .06f), Steel, .012f);
    });

    static Tool Tray() => new(mesh =>
    {
        mesh.Slab(-.2f, .2f, -.14f, .14f, .03f, .02f, .06f, Steel, .006f);
        mesh.Cylinder(new(-.09f, .05f, 0), .045f, .11f, 0xFFFFFF, .052f, 12, .008f, cap: 0x6A3E24);
        mesh.Ball(new(.07f, .09f, 0), new(.075f, .045f, .075f), 0xE8A04A, 1);
        mesh.Cylinder(new(.07f, .05f, 0), .078f, .03f, 0x8A4A24, sides: 12, bevel: .008f);
    }, between: true);

    static Tool Crate() => new(mesh =>
    {
        mesh.Box(new(0, -.02f, -.02f), new(.3f, .24f, .24f), 0xD9A05A, .02f);
        mesh.Box(new(0, -.025f, -.02f), new(.06f, .25f, .246f), 0xF0C98A, .004f);
    }, between: true);

    static Tool Phone() => new(mesh => mesh
        .Box(new(0, -.15f, 0), new(.06f, .32f, .13f), Rubber, .02f).Tube([new(0, -.14f, -.03f), new(0, -.25f, -.03f)], .012f, Steel));

    static Tool Bat() => new(mesh =>
    {
        using (mesh.At(pitch: 90))
            mesh.Lathe(new(0, -.06f, 0), [(.025f, 0), (.018f, .03f), (.022f, .16f), (.045f, .4f), (.04f, .46f)], [Wood], 10);
    });

    static Tool Rifle() => new(mesh =>
    {
        mesh.Tube([new(0, .02f, .02f), new(0, .02f, -.5f)], .016f, Steel.Shade(.5f));
        mesh.Box(new(0, -.04f, .08f), new(.035f, .08f, .24f), Wood, .012f);
        mesh.Box(new(0, -.015f, -.2f), new(.04f, .035f, .18f), Wood, .01f);
    }, between: true);

    static Tool Camera() => new(mesh =>
    {
        mesh.Box(new(0, .01f, -.03f), new(.19f, .12f, .07f), Rubber, .015f);
        using (mesh.At(0, .07f, -.06f, pitch: 90))
            mesh.Cylinder(default, .042f, .05f, Steel, cap: Finish.Glass(0x2B5C8C));
        mesh.Box(new(.05f, .13f, -.03f), new(.04f, .02f, .03f), Red, .006f);
    }, between: true);

    static Tool Extinguisher() => new(mesh =>
    {
        mesh.Cylinder(new(0, -.26f, .02f), .065f, .24f, Red, sides: 12);
        mesh.Tube([new(0, 0, 0), new(0, .05f, -.1f), new(0, -.02f, -.22f)], .016f, Rubber);
        mesh.Cylinder(new(0, -.02f, .02f), .02f, .05f, Steel, sides: 8);
    }, between: true);

    static Tool Drill() => new(mesh =>
    {
        mesh.Tube([new(-.14f, .02f, 0), new(.14f, .02f, 0)], .02f, Rubber);
        mesh.Box(new(0, -.2f, 0), new(.1f, .24f, .1f), 0xFFC62E, .02f);
        mesh.Cylinder(new(0, -.38f, 0), .008f, .19f, Steel, .03f, 8);
    }, between: true);

    static Tool Pickaxe() => new(mesh =>
    {
        mesh.Tube([new(0, 0, .14f), new(0, 0, -.34f)], .018f, Wood);
        mesh.Tube([new(0, .2f, -.27f), new(0, .07f, -.33f), new(0, -.07f, -.33f), new(0, -.2f, -.27f)], .026f, Steel);
    });

    static Tool Broom() => new(mesh =>
    {
        mesh.Tube([new(0, .25f, .18f), new(0, -.5f, -.36f)], .02f, Wood);
        mesh.Box(new(0, -.53f, -.37f), new(.42f, .06f, .1f), Red, .015f).Box(new(0, -.65f, -.37f), new(.46f, .13f, .13f), 0xFFD23F, .01f, new(.88f, .7f));
    }, between: true);

    static Tool Spade() => new(mesh =>
    {
        mesh.Tube([new(0, .12f, .14f), new(0, -.22f, -.26f)], .02f, Wood);
        using (mesh.At(0, -.22f, -.26f, pitch: 50))
            mesh.Box(new(0, -.22f, 0), new(.14f, .24f, .025f), Steel, .01f, new(1.5f, 1));
    }, between: true);

    static Tool Map() => new(mesh =>
    {
        using (mesh.At(0, 0, -.02f, pitch: -35))
        {
            mesh.Box(new(0, -.06f, 0), new(.56f, .32f, .012f), 0xFFF0D8, 0);
            mesh.Box(new(-.12f, -.02f, 0), new(.22f, .15f, .018f), 0x8CCB6A, 0).Box(new(.15f, .1f, 0), new(.18f, .12f, .018f), 0x6FC3F0, 0);
            mesh.Tube([new(-.24f, .2f, 0), new(-.04f, .15f, 0), new(.06f, .03f, 0), new(.23f, 0, 0)], .016f, Red);
        }
    }, between: true);

    static Tool Torch() => new(mesh =>
    {
        using (mesh.At(scale: 1 / Physique.Scale))
            Art.Torch.Lit(mesh);
    }, level: true);
}
