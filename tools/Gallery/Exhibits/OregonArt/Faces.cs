namespace Gallery;

/// <summary>Oregon's people as the dialogue shows them.</summary>
partial class OregonArt
{
    static readonly (string Name, PersonLook Look, (string Word, Emotion Mood, (string, float)[] More, Stance Stance)[] Moods)[] Sitters =
    [
        ("SABRINA", Cast.Sabrina,
        [
            ("selling", Mood.Smirk, [], Film.Stand with { Head = new(0, 10, 5) }),
            ("sold", Mood.Happy, [("lids", 25)], Film.Stand with { Head = new(-5, -4, -7) }),
            ("page four", Mood.InLove, [], Film.Stand with { Head = new(-3, 8, 8) }),
        ]),
        ("JACK", Cast.Jack(),
        [
            ("feels good", Mood.Happy, [], Film.Stand with { Head = new(-3, 6, 4) }),
            ("feels heard", Mood.Sad, [("smile", 60)], Film.Stand with { Head = new(6, -8, -7) }),
            ("sees the hat", Mood.InLove, [], Film.Stand with { Head = new(-5, 8, 6) }),
        ]),
        ("LARRY", Cast.Larry,
        [
            ("on the air", Mood.Grin, [("brows up", 60)], Film.Stand with { Head = new(-2, 8, 5) }),
            ("looks down", Mood.Worried, [("open", 25)], Film.Stand with { Head = new(9, -6, -5) }),
            ("sees it move", Mood.Surprised, [], Film.Stand with { Head = new(-4, 4, 3) }),
        ]),
        ("TURNER", Cast.Turner,
        [
            ("on duty", Mood.Grumpy, [], Film.Stand with { Head = new(2, 6, 0) }),
            ("no signal", Mood.Surprised, [("brow raised", 100)], Film.Stand with { Head = new(-3, -8, -4) }),
            ("roundabout", Mood.Smile, [("brows up", 80), ("wide", 60), ("open", 40)], Film.Stand with { Head = new(-4, 8, 7) }),
        ]),
    ];

    static ModelView Portrait(PersonLook look, Emotion mood, Stance stance, (string, float)[] more, float width, float up)
    {
        var person = Film.Posed(look, mood, stance, more);
        person.Transform.LocalRotation = Rotations.Yaw(180 + (look.Feminine ? 8 : -8));
        var view = new ModelView(person) { Lighting = Lighting.Portrait with { Rim = 1.3f }, Middle = new(0, up, 0), Width = width, Pitch = 2, FieldOfView = 20, TakesTaps = false };
        Node.Ui("portrait").Add(view);
        return view;
    }

    static void Faces(Runtime game)
    {
        const float wide = 414, high = 552, step = 572;
        (uint, uint)[] grounds = [(0x9AF4CC, 0x1F9C6C), (0xFFD98A, 0xE8743C), (0xB4E8FF, 0x3C86E8), (0xCAD4FF, 0x5A62D0)];
        var parts = new List<Node> { Film.Kit.Surface(Surfaces.Plate(new(0x17785A, 0x0B4038), 1)).Fill().Node };
        for (var row = 0; row < Sitters.Length; row++)
        {
            var (name, look, moods) = Sitters[row];
            var (top, bottom) = grounds[row];
            var y = -32 - row * step;
            for (var column = 0; column < 3; column++)
            {
                var (word, mood, more, stance) = moods[column];
                var card = Film.Kit.Surface(Surfaces.Plate(new(top, bottom), 40)).Sized(wide, high);
                card.With(Portrait(look, mood, stance, more, row == 0 ? 1.34f : 1.2f, row == 0 ? 1.29f : 1.235f).Sized(wide - 6, high - 6).At(Corner.Center));
                card.With(Film.Kit.Text(word, Letters.Title(42, 0x1B2545)).Sized(wide - 20, 60).At(Corner.Bottom, 0, 6));
                parts.Add(card.At(Corner.TopLeft, 22 + column * (wide + 16), y).Node);
            }
            var tag = Film.Kit.NamePlate(.62f);
            tag.Show(name, Look.Blue);
            parts.Add(tag.At(Corner.TopLeft, Corner.Center, 122, y - 26).Node);
            // A face as small as a thumb.
            var thumb = Film.Kit.Surface(Surfaces.Plate(new(0xFFFFFF, 0xFFFFFF), 52)).Sized(104, 104);
            thumb.With(Film.Kit.Surface(Surfaces.Plate(new(top, bottom), 46)).Sized(92, 92).At(Corner.Center),
                Portrait(look, moods[0].Mood, moods[0].Stance, moods[0].More, 1.02f, 1.32f).Sized(88, 88).At(Corner.Center));
            parts.Add(thumb.At(Corner.TopRight, Corner.Center, -66, y - 48).Node);
        }
        Interface.Show(game, [.. parts]);
    }

    /// <summary>Everybody from top to toe, with all six Jacks, each with his name on a plate.</summary>
    static void Company(Runtime game)
    {
        var parts = new List<Node> { Film.Kit.Surface(Surfaces.Plate(new(0x8FE0FF, 0x5CB86A), 1)).Fill().Node };
        Stance stand = Film.Stand, hips = stand with { LeftHand = new(0, .1f, .05f), RightHand = new(0, .1f, .05f), Elbows = (1.2f, 1.2f) };
        (string Name, PersonLook Look, Emotion Mood, Stance Stance)[] all =
        [
            ("SABRINA", Cast.Sabrina, Mood.Smirk,
                stand with { Head = new(0, 8, 6), LeftHand = new(.12f, .4f, .24f), LeftWrist = new(0, 40, 0),
                    LeftFist = (0, 0), RightHand = new(0, .1f, .05f), Elbows = (.2f, 1.2f) }),
            ("LARRY", Cast.Larry, Mood.Grin, stand with { Head = new(-3, 0, 5), RightHand = new(.19f, .7f, .05f), RightFist = (0, 0), Elbows = (0, .7f) }),
            ("TURNER", Cast.Turner, Mood.Grumpy, hips),
            ("JACK", Cast.Jack(), Mood.Happy, hips with { Head = new(0, 8, 5) }),
            ("JACK", Cast.Jack(1), Mood.Smile, stand with { Head = new(0, -8, -6), RightHand = new(.08f, .48f, .22f), RightFist = (.02f, .02f) }),
            ("JACK", Cast.Jack(2), Mood.Surprised, hips with { Head = new(-3, 4, 0) }),
            ("JACK", Cast.Jack(3), Mood.InLove, stand with { Head = new(4, 0, 8), LeftHand = new(-.08f, .5f, .25f), RightHand = new(-.08f, .5f, .25f) }),
            ("JACK", Cast.Jack(4), Mood.Cool, stand with { LeftHand = new(-.2f, .25f, .17f), RightHand = new(-.23f, .28f, .14f), Elbows = (.35f, .35f) }),
            ("JACK", Cast.Jack(5), Mood.Sad, stand with { Head = new(10, 0, -8) }),
        ];
        foreach (var (i, (name, look, mood, stance)) in all.Index())
        {
            var (x, y) = (20 + i % 3 * 432, -30 - i / 3 * 768);
            var view = Portrait(look, mood, stance, [], 1.44f, .985f);
            parts.Add(view.Sized(416, 680).At(Corner.TopLeft, x, y).Node);
            var tag = Film.Kit.NamePlate(.8f);
            tag.Show(name, Look.Blue);
            parts.Add(tag.At(Corner.TopLeft, Corner.Center, x + 208, y - 690).Node);
        }
        Interface.Show(game, [.. parts]);
    }
}
