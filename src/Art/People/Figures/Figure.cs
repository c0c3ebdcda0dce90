using System.Collections.Concurrent;
using static Art.Physique;

namespace Art;

/// <summary>
/// Puts a person together: joints that clips move, and on them all that the look asks for. People who differ only in
/// colours share their meshes.
/// </summary>
/// <param name="fine">For close-ups: taller, and with all details.</param>
sealed class Figure(PersonLook look, bool fine)
{
    /// <summary>How much of the tint plain cloth shows, so that seams and lapels can be brighter.</summary>
    const float Plain = .8f;

    /// <summary>From the neck to the middle of the head.</summary>
    const float HeadMiddle = HeadHeight * .49f;

    /// <summary>A colour that comes with each instance.</summary>
    static readonly Finish Tint = new(new Color(Plain, Plain, Plain)) { Tinted = true };

    static readonly ConcurrentDictionary<(string Part, PersonLook Form), Mesh> Meshes = [];
    static readonly MeshShelf<(string Part, PersonLook Form)> FineMeshes = new();

    readonly TorsoShape _torso = new(fine ? 1 : .72f, (look.Head.Width > 1.05f ? 1.12f : look.Feminine ? .94f : 1) * (fine ? 1 : 1.07f), look.Shoulders);

    /// <summary>What all of this build have in common.</summary>
    readonly PersonLook _form = new("anybody")
    {
        Head = look.Head, Feminine = look.Feminine, Shoulders = look.Shoulders, Skin = Tint, HairColor = Tint, HatColor = Tint, Top = Tint,
    };

    Finish Trousers => look.Outfit.HasBib ? look.Accent : look.Pants;

    public Node Build() => new Node(Body)
    {
        look.Outfit.Gown is { } gown ? Part("gown", look.Top, _form with { Outfit = look.Outfit, Accent = look.Accent }, gown.Invoke)
            : look.Outfit.Skirt
            ? Part("skirt", look.Top, _form, (on, form) => Limbs.Skirt(on, form.Top))
            : Part(look.Outfit.HasBib ? "bib" : "hips", Trousers, _form, (on, _) => Limbs.Hips(on, Tint, belt: !look.Outfit.HasBib)),
        new Node(Chest)
        {
            Part("shirt", look.Top, _form with { Outfit = look.Outfit, Accent = look.Accent, Neckwear = look.Neckwear }, Limbs.Shirt),
            Head(),
            Arm(-1),
            Arm(1),
        }.At(0, Waist),
        Leg(-1),
        Leg(1),
    }.At(0, Hips);

    /// <summary>Gives a person who stands already these clothes and this hair. Face and movement go on.</summary>
    public void PutOn(Node person)
    {
        var model = Build();
        foreach (var name in Physique.Rig.Joints)
        {
            if (person.Find(name) is not { } joint)
                continue;
            foreach (var worn in joint.Components.OfType<MeshRenderer>().ToArray())
                worn.Destroy();
            foreach (var part in (name == Body ? model : model.Find(name)!).Components.OfType<MeshRenderer>())
                joint.Add(new MeshRenderer { Mesh = part.Mesh, Tint = part.Tint, Moves = true });
        }
        model.Destroy();
        if (person.Find(Physique.Head) is { } head)
        {
            head.Find(FoamEyes.Name)?.Destroy();
            AddEyes(head);
        }
    }

    /// <summary>A head of foam has eyes of its own.</summary>
    void AddEyes(Node head)
    {
        if (fine && look.Hat == Art.Hat.FoamHead)
            head.Add(new Node(FoamEyes.Name) { new FoamEyes() });
    }

    Node Head()
    {
        var head = new Node(Physique.Head)
        {
            Part("head", look.Skin, _form, (on, form) =>
            {
                Heads.Features(on, form);
                if (on.IsFine)
                    return;
                Heads.Skull(on, form.Skin);
                Heads.StreetFace(on);
            }, HeadMiddle),
        }.At(0, _torso.Height * HeadHeight);
        if (look.Hair is not null || look.Extras.Count > 0)
        {
            var hair = _form with { Hair = look.Hair, Hat = look.Hat, Extras = look.Extras, HatColor = look.HatColor, HatBand = look.HatBand, Accent = look.Accent };
            head.Add(Part("hair", look.HairColor, hair, Hair, HeadMiddle));
        }
        if (look.Hat is not null)
        {
            var hat = _form with { Hat = look.Hat, HatBand = look.HatBand, Accent = look.Accent };
            head.Add(Part("hat", look.HatColor, hat, look.Hat.Invoke, HeadMiddle));
        }
        if (fine)
            AddFace(head);
        AddEyes(head);
        return head;
    }

    static void Hair(Sculptor on, PersonLook form)
    {
        form.Hair?.Invoke(on, form);
        foreach (var extra in form.Extras)
            extra(on, form);
    }

    void AddFace(Node head)
    {
        var shapes = new FaceShapes(FaceForm.Names);
        var face = new PaintedFace(look, shapes);
        var skull = Part("skull", Color.White, _form, (on, _) => Heads.Skull(on, Tint), HeadMiddle);
        skull.Material = face.Material;
        head.Add(new Node("face") { shapes, face, skull });
    }

    Node Arm(int side)
    {
        var hand = new Node(Hand(side)) { Part(Hand(side), look.Skin, _form, (on, form) => Limbs.Hand(on, form.Skin, side)) }.At(0, -Forearm);
        if (fine)
            hand.Add(
                new Node(Fingers(side)) { Part("fingers", look.Skin, _form, (on, form) => Limbs.Fingers(on, form.Skin)) }.At(0, -.11f),
                new Node(Pointer(side)) { Part("pointer", look.Skin, _form, (on, form) => Limbs.Pointer(on, form.Skin)) }.At(0, -.11f, -.05f));
        var arm = new Node(Physique.Arm(side))
        {
            Part(fine && !look.Outfit.LongSleeves ? "short sleeve" : "sleeve", look.Top, _form,
                (on, form) => Limbs.Sleeve(on, form.Top, look.Outfit.LongSleeves)),
            new Node(Elbow(side))
            {
                look.Outfit.LongSleeves
                    ? Part("lower sleeve", look.Top, _form, (on, form) => Limbs.LowerSleeve(on, form.Top))
                    : Part("forearm", look.Skin, _form, (on, form) => Limbs.BareForearm(on, form.Skin)),
                hand,
            }.At(0, -UpperArm),
        }.At(side * .25f * look.Shoulders, _torso.Height * HeadHeight - .11f).Scaled(MathF.Sqrt(look.Shoulders));
        if (fine && look.Outfit.Checked)
        {
            arm.Add(Part("checks", look.Top, _form, (on, form) => Outfit.Checks(on, form.Top, UpperArm / HeadHeight, .135f, .115f)));
            arm.Find(Elbow(side))!.Add(Part("lower checks", look.Top, _form, (on, form) => Outfit.Checks(on, form.Top, Forearm * .82f / HeadHeight, .115f, .107f)));
        }
        return arm;
    }

    Node Leg(int side)
    {
        var color = look.Outfit.Skirt && look.Outfit.Gown is null ? look.Skin : Trousers;
        return new Node(Physique.Leg(side))
        {
            Part("thigh", color, _form, (on, _) => Limbs.UpperLeg(on, Tint)),
            new Node(Knee(side))
            {
                Part("shin", color, _form, (on, _) => Limbs.LowerLeg(on, Tint)),
                new Node(Foot(side)) { Part("shoe", look.Shoes, _form, (on, _) => Limbs.Shoe(on, Tint)) }.At(0, -Shin),
            }.At(0, -Thigh),
        }.At(Hip(side).X, 0);
    }

    MeshRenderer Part(string name, Finish color, PersonLook form, Action<Sculptor, PersonLook> shape, float y = 0)
    {
        var mesh = fine ? FineMeshes.Get((name, form), Build) : Meshes.GetOrAdd((name, form), _ => Build());
        return new() { Mesh = mesh, Tint = new(color.Color.R / Plain, color.Color.G / Plain, color.Color.B / Plain), Moves = true };

        Mesh Build() => Sculpt(new() { CloseUp = fine }).Build($"{name} of {look.Name}",
            fine ? null : Sculpt(new() { FromAfar = true }).Build($"{name} of {look.Name} from afar"));

        MeshBuilder Sculpt(MeshBuilder builder)
        {
            // Shapes are seen from the front, and people look to -z.
            using (builder.At(y: y, turn: 180, scale: HeadHeight))
                shape(new(builder, look.Head, _torso, fine), form);
            return builder;
        }
    }
}
