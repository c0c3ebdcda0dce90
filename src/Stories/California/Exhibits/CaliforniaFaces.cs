using Gallery;

namespace Stories;

/// <summary>Everybody who is new in California, in three moods.</summary>
sealed class CaliforniaFaces : IExhibits
{
    const float Width = 1320, Row = 469;

    static readonly Stance Stand = new() { Body = new(0, -.01f, 0), LeftHand = new(.03f, 0, .02f), RightHand = new(.03f, 0, .02f) };
    static readonly Stance Hello = Stand with { Head = new(-2, 0, 7), RightHand = new(.12f, .56f, .16f), RightFist = (0, 0), Elbows = (0, .3f) };
    static readonly Stance Shrug = Stand with { Head = new(-2, 0, -8), LeftHand = new(.2f, .42f, .14f), RightHand = new(.2f, .42f, .14f), LeftFist = (0, 0), RightFist = (0, 0) };
    static readonly Stance Cheeks = Stand with { Head = new(-3, 0, 5), LeftHand = new(.02f, .6f, .26f),
        RightHand = new(.02f, .6f, .26f), LeftFist = (.1f, .1f), RightFist = (.1f, .1f), Elbows = (.3f, .3f) };
    static readonly Stance Point = Stand with { Chest = new(-2, -8, 0), Head = new(-2, 8, -5), RightHand = new(.06f, .52f, .24f), RightFist = (1, 0), Elbows = (0, .25f) };
    static readonly Stance Prayer = Stand with { Head = new(4, 0, 6), LeftHand = new(-.2f, .38f, .24f),
        RightHand = new(-.2f, .38f, .24f), LeftFist = (.5f, .5f), RightFist = (.5f, .5f), Elbows = (.4f, .4f) };
    static readonly Stance Hips = Stand with { Head = new(-2, 6, 4), LeftHand = new(0, .1f, .05f), RightHand = new(0, .1f, .05f), LeftFist = (1, 1), RightFist = (1, 1), Elbows = (1.2f, 1.2f) };

    public IEnumerable<Exhibit> List()
    {
        yield return new("california", "california-faces", Show);
        yield return new("california", "california-figures", Gather);
    }

    /// <summary>Shows them from head to foot, as at a party.</summary>
    static void Gather(Runtime game)
    {
        var plan = Campaign.Levels[16];
        var set = new FilmSet(game, plan with { Plots = [.. plan.Plots.Where(plot => plot.Side == RoadSide.East)], Wilds = plan.Wilds with { Clearings = [new(-11, 12, 8)] } });
        set.Film(new(-11, 0, 13), 0, 17, 27, 1.05f, 32);
        (PersonLook Look, float X, float Z, float Yaw, Stance Pose, Emotion Mood)[] people =
        [
            (Cast.Conrad, -1.5f, 3, 172, Hello, Mood.Happy), (Cast.JuneInDisguise, 0, 3.2f, 180, Hips, Mood.Happy), (Cast.JuneUnmasked, 1.5f, 3, 190, Shrug, Mood.Happy),
            (Cast.DustyOnMonday, -.95f, .5f, 172, Shrug, Mood.Worried), (Cast.Dusty, .95f, .5f, 188, Hips, Mood.Happy),
            (Friends.Member(1), -2, -1.9f, 168, Cheeks, Mood.Surprised), (Friends.Member(0), 0, -1.8f, 180, Hello, Mood.Happy), (Friends.Member(2), 2, -1.9f, 192, Hello, Mood.Happy),
            (Friends.Member(3), -1.05f, -4.4f, 174, Prayer, Mood.Sad), (Friends.Member(4), 1.05f, -4.4f, 186, Hello, Mood.Happy),
        ];
        foreach (var (i, person) in people.Index())
            set.Play(person.Look, person.Pose, person.Mood, new(person.X, 0, person.Z), person.Yaw);
    }

    static void Show(Runtime game)
    {
        var kit = new Kit();
        var canvas = Node.Ui("canvas");
        canvas.Add<Canvas>();
        game.Scenes.Active.Add(new Node("camera") { new Camera { Backdrop = Backdrop.Color, BackdropColor = Color.Hex(0x2A3568) } });
        (string Name, Look Plate, uint Top, uint Bottom, PersonLook Look, float Up, (Emotion Mood, Stance Pose)[] Moods)[] rows =
        [
            ("CONRAD", Look.Orange, 0x8CD0F4, 0x4C94DC, Cast.Conrad, 1.4f,
                [(Mood.Happy, Hello), (Mood.Starry, Prayer), (FilmSet.Feel(Mood.Sad, ("look left", 60)), Shrug)]),
            ("A FRIEND", Look.Orange, 0x8E7AE8, 0x5A46B8, Friends.Member(0), 1.42f,
                [(Mood.Happy, Hello), (Mood.Surprised, Cheeks), (Mood.Sad, Prayer)]),
            ("DUSTY", Look.Blue, 0xFFC27A, 0xE8823C, Cast.DustyOnMonday, 1.34f,
                [(Mood.Smile, Hello), (Mood.Worried, Shrug), (Mood.Surprised, Stand)]),
            ("DUSTY", Look.Blue, 0xA8F0DC, 0x4CC0B0, Cast.Dusty, 1.34f,
                [(Mood.Happy, Hello), (Mood.Cool, Hips), (Mood.Worried, Shrug)]),
            ("JUNE", Look.Orange, 0xFF9A9A, 0xD84C74, Cast.JuneInDisguise, 1.4f,
                [(Mood.Happy, Hips), (FilmSet.Feel(Mood.Calm, ("look right", 100)), Point), (Mood.Happy, Shrug)]),
        ];
        foreach (var (y, row) in rows.Index())
        {
            var band = Node.Ui("row").Sized(Width, Row).At(Corner.TopLeft, 0, -y * Row);
            band.Add(new Image(Surfaces.Plate(new(row.Top, row.Bottom), 0)) { TakesTaps = false });
            canvas.Add(band);
            foreach (var (x, (mood, pose)) in row.Moods.Index())
            {
                var look = y == 4 && x == 2 ? Cast.JuneUnmasked : row.Look;
                var person = new Node(look.Name) { new Figure(look, fine: true).Build(), new FaceEmotionController(new FaceEmotionLibrary(mood)) };
                Actor.Play("pose", .2f, false, _ => pose).Freeze(person, 0);
                person.Transform.LocalRotation = Rotations.Yaw(180 + (x - 1) * -9);
                var view = new ModelView(person)
                {
                    Lighting = Lighting.Portrait, Middle = new(0, row.Up, 0), Width = 1.33f, Pitch = 2, FieldOfView = 20, LargestDetailed = 1200,
                };
                var cell = Node.Ui("cell").Sized(Width / 3, Row).At(Corner.TopLeft, x * Width / 3, 0);
                cell.Add(view);
                band.Add(cell);
                person.Require<FaceEmotionController>().SetEmotionImmediate(mood.Id);
            }
            var plate = kit.NamePlate(.8f).Show(row.Name, row.Plate);
            band.Add(plate.At(Corner.BottomLeft, Corner.Left, 26, 50).Node);
        }
        game.Scenes.Active.Add(canvas);
    }
}
