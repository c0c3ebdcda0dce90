using System.Numerics;

namespace Events;

/// <summary>The room behind the cards, with Scarlett.</summary>
sealed class CardStage : Component
{
    /// <summary>Canvas units of a metre at the edge of the table, in a portrait window.</summary>
    const float Metre = 726;
    const float Distance = 7, Pitch = 17;

    static readonly Material Shining = new("ui_plain") { Transparent = true, DepthWrite = false, Blend = Blend.Add };
    static readonly Vector3 Table = new(0, .74f, .45f);

    readonly ModelView _room, _person;
    readonly Node _scarlett = Scarlett.AtTable();
    readonly Image _dark, _cone;

    internal CardStage(Kit kit)
    {
        _room = View("room", new("room") { CardRoom.Curtain(), CardRoom.Table() });
        _person = View("dealer", new("dealer") { _scarlett, Ace.Falling(), CardRoom.Table(isSeen: false) });
        (_dark, _cone) = (kit.Surface(CardSurfaces.Dark), kit.Surface(CardSurfaces.Cone).Sized(1900, 1900).At(Corner.Top, 0, 60));
        _cone.Material = Shining;
        Lamp = Node.Ui("lamp").Sized(100, 100).At(Corner.Top, Corner.Top).With(_cone);
        Night = kit.Surface().Fill();
        Night.Color = Color.Hex(0x0A0418);
        Night.Alpha = 0;
    }

    /// <summary>The node of the lamp. Its light turns with it.</summary>
    public Node Lamp { get; }

    /// <summary>The dark over the room until the lamp is on.</summary>
    public Image Night { get; }

    /// <summary>Whether Scarlett is hidden, because a dialogue shows her.</summary>
    public bool IsEmpty { set => _person.Node.ActiveSelf = !value; }

    /// <summary>Where she looks: -1 is the left edge of the table, 1 the right one.</summary>
    public float Gaze { set => _scarlett.All<Gaze>().First().At = value; }

    /// <param name="move">One of <see cref="ScarlettMoves"/>.</param>
    public void Act(string move, Emotion mood)
    {
        _scarlett.Require<Animator>().SetTrigger(move);
        Feel(mood);
    }

    public void Feel(Emotion mood) => _scarlett.Require<FaceEmotionController>().SetEmotion(mood.Id);

    public bool IsSpeaking { set => _scarlett.Require<SpeakController>().IsSpeaking = value; }

    /// <summary>Shows as much of the room as the window has place for.</summary>
    /// <param name="scale">The size of things against a portrait window.</param>
    /// <param name="height">The distance from the lower edge to the table.</param>
    public void Fit(float scale, float height)
    {
        var metres = Rect.Size / (Metre * scale);
        foreach (var view in new[] { _room, _person })
        {
            view.Open(metres, Distance);
            view.Middle = Table + Vector3.Transform(Vector3.UnitY, Rotations.Euler(Pitch, 0)) * (metres.Y / 2 - height / (Metre * scale));
        }
        Lamp.Transform.LocalScale = new(scale);
        _dark.Sized(Math.Max(2200 * scale, Rect.Width * 1.25f), Math.Max(2800 * scale, 2 * (Rect.Height - height))).At(Corner.Bottom, Corner.Center, 0, height + 60 * scale);
    }

    protected override void OnCreate() => Node.Add(_room.Node, _person.Node, _dark.Node, Lamp, Night.Node);

    static ModelView View(string name, Node model) =>
        Make(name, new ModelView(model) { Pitch = Pitch, Lighting = CardRoom.Light, LargestDetailed = 1536, IsLively = true }).Fill();
}
