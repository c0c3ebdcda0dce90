namespace Events;

/// <summary>Green all over, and glued to his stand. Nobody has seen one move.</summary>
static class ToySoldier
{
    public static readonly Prop Waving = Of(Move.Wave), Aiming = Of(Move.Aim);

    static Prop Of(Clip doing) => new("toy soldier", mesh =>
    {
        var plastic = Toy.Green;
        using (mesh.At(scale: 1.9f))
            mesh.Slab(-.9f, .9f, -.6f, .6f, 0, .14f, .5f, plastic).Person(new PersonLook("soldier")
            {
                Skin = plastic, HairColor = plastic, Hat = Hat.Helmet, HatColor = plastic,
                Top = plastic, Accent = plastic, Pants = plastic, Shoes = plastic, Outfit = Outfit.Uniform,
            }, doing, 0, 0, 180, .14f);
    });
}
