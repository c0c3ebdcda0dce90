namespace Gallery;

/// <summary>A dressing room for the speakers: moods and movements at a tap, with sliders for the parts of a face and for ways to walk or to stand.</summary>
sealed class CharacterPreviewController : Component
{
    static readonly Kit Kit = new();
    static readonly PersonLook[] Looks = [.. Speakers.Looks.Values];

    int _index;

    public static Node Make()
    {
        var room = Node.Ui("dressing room").Fill();
        room.Add(new CharacterPreviewController());
        return room;
    }

    protected override void OnStart() => Spawn(0);

    void Spawn(int index)
    {
        _index = (index + Looks.Length) % Looks.Length;
        foreach (var old in Node.Children.ToArray())
            old.Destroy();
        var person = People.MakeCloseUp(Looks[_index]);
        person.Transform.LocalRotation = Rotations.Yaw(172);
        var view = Node.Ui("speaker").Sized(1100, 1100).At(Corner.Top, 0, -120);
        view.Add(new ModelView(person) { Lighting = Lighting.Portrait, Middle = new(0, 1.08f, 0), Width = 2.3f, Pitch = 3, FieldOfView = 20 });
        var (animator, face) = (person.Require<Animator>(), person.All<FaceShapes>().Single());
        var sliders = Enumerable.Range(0, face.Count).Select(shape => ShapeSlider(face, shape)).ToArray();
        Node.Add(view,
            Kit.Row(Button("< Prev", () => Spawn(_index - 1)), Kit.Value($"[{_index + 1}/{Looks.Length}] {Looks[_index].Name}").Grow(),
                Button("Next >", () => Spawn(_index + 1)))
                .Sized(1230, 110).At(Corner.Top, 0, -30),
            Kit.List([
                Buttons(Mood.All.Select(mood => Button(mood.Id, () => Wear(mood), Look.Orange)).Append(Button("print face", () => Print(face), Look.Green))),
                .. sliders.Select((slider, shape) => Row(face.NameOf(shape), slider)),
                .. animator.Parameters.Where(parameter => parameter.Kind != ParameterKind.Trigger)
                    .Select(parameter => Row(parameter.Name, ParameterSlider(animator, parameter))),
                Buttons(animator.Parameters.Where(parameter => parameter.Kind == ParameterKind.Trigger)
                    .Select(trigger => Button(trigger.Name, () => animator.SetTrigger(trigger.Name)))),
            ]).Fill(new(Kit.Margin, 1240, Kit.Margin, 0)));

        void Wear(Emotion mood)
        {
            person.Require<FaceEmotionController>().SetEmotionImmediate(mood.Id);
            foreach (var (shape, slider) in sliders.Index())
                slider.Value = face[shape];
        }
    }

    /// <summary>Prints the face as it would be written in <see cref="Mood"/>.</summary>
    static void Print(FaceShapes face) => Console.WriteLine(string.Join(", ",
        Enumerable.Range(0, face.Count).Where(shape => face[shape] != 0).Select(shape => $"(\"{face.NameOf(shape)}\", {face[shape]:0})")));

    static Slider ShapeSlider(FaceShapes face, int shape)
    {
        var slider = Kit.Slider(0, max: 100, step: 1, width: 720);
        slider.Changed += weight => face[shape] = weight;
        return slider;
    }

    /// <summary>Flags are 0 or 1, and numbers that choose among movements are whole.</summary>
    static Slider ParameterSlider(Animator animator, AnimatorParameter parameter)
    {
        var slider = Kit.Slider(animator.Get(parameter.Name), max: parameter.Kind == ParameterKind.Bool ? 1 : 5,
            step: parameter.Kind == ParameterKind.Float ? .01f : 1, width: 720);
        slider.Changed += value => animator.SetFloat(parameter.Name, value);
        return slider;
    }

    static Node Row(string name, Slider slider) => Kit.Row(60, Kit.Value(name, Letters.Value(40)).Grow(), slider, Kit.Space(20)).Node;

    static Node Buttons(IEnumerable<Node> buttons) => Kit.Grid(4, 285, 90, [.. buttons]);

    static Node Button(string text, Action tapped, Look? look = null)
    {
        var button = Kit.Button(look ?? Look.Blue, text).Sized(285, 90);
        button.Clicked += tapped;
        return button;
    }
}
