namespace Events;

/// <summary>The man on the ladder, who pastes posters.</summary>
static class BillPoster
{
    static readonly PersonLook Look = new("bill poster")
    {
        Skin = SkinTone.Caramel, Hair = Hair.Short, HairColor = 0x2A1A14, Hat = Hat.Cap, HatColor = 0x2E9BFF, Outfit = Outfit.Overalls, Top = 0xFFFFFF, Accent = 0x2E6FE0,
    };

    static readonly Prop Ladder = new("ladder", mesh =>
    {
        foreach (var x in new[] { -.42f, .42f })
            mesh.Box(new(x, -2, 0), new(.09f, 7, .09f), 0xFFC93A, .02f);
        for (var y = -1.8f; y < 4; y += .42f)
            mesh.Box(new(0, y, 0), new(.84f, .07f, .07f), 0xFFDF7A, .02f);
    });

    /// <param name="across">Where he stands, as a share of the picture's width.</param>
    public static Node At(float across)
    {
        var man = People.MakeCloseUp(Look);
        man.Transform.LocalRotation = Rotations.Yaw(4);
        var view = Kit.Make("bill poster", new ModelView(new Node("on the ladder") { man, Ladder.Standing().At(0, 0, -.42f) })
        {
            Lighting = Lighting.Portrait, Middle = new(0, 1, 0), Width = 2.3f, Pitch = 2, FieldOfView = 20,
        }, 410, 410);
        view.Node.Add(new Gesture(man.Require<Animator>(), "ProcessWash"));
        return view.At(new(across, 0), Corner.Bottom, 0, -10);
    }
}
