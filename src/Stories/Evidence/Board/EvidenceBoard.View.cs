using System.Numerics;

namespace Stories;

partial class EvidenceBoard
{
    const float SpeakerWidth = 900;

    /// <summary>In a window that lies: how much larger everything hangs there, and how far the outer columns of notes are from Victor.</summary>
    const float Near = 1.4f, Outer = 1160;

    /// <summary>In a window that lies: units of the room for one unit of the buttons and signs in front of it.</summary>
    const float Fine = BackRoom.Height / Lying.Height;

    ClueNote[] _notes;
    PlanBadge[] _badges;
    Image _victor, _plan;
    Button _victorTap, _planTap;
    Speaker _speaker;

    /// <summary>How much farther apart the notes hang in wide windows than in the narrowest one that lies.</summary>
    static float Spread => Math.Clamp(Lying.Width * Fine / 3130, 1, 1.34f);

    protected override Node Build(Kit kit)
    {
        const float upper = 750, lower = 1380;
        var clues = Evidence.Case.Clues;
        _notes =
        [
            Note(kit, clues[0], 1, 4, new(420, 138), new(233, 675), new(-600, upper)), Note(kit, clues[1], 2, -3, new(-436, 127), new(1087, 686), new(600, upper)),
            Note(kit, clues[2], 3, -3, new(250, -62), new(227, 1107), new(-600, lower)), Note(kit, clues[3], 4, 3, new(-232, -70), new(1093, 1118), new(600, lower)),
            Note(kit, clues[4], 5, 2, new(248, -238), new(233, 1536), new(-Outer, lower)),
        ];
        _badges = [kit.PlanBadge(6, 8, aside: -36).Pinned(974, 1430).Lies(badge => Hang(badge, Outer, upper, 1.8f)),
            kit.PlanBadge(7, -8).Pinned(1170, 1562).Lies(badge => Hang(badge, Outer, lower, 1.8f))];
        _speaker = kit.Speaker(SpeakerWidth).At(Corner.BottomLeft, 18, 22);
        var (rewards, execute) = BuildButtons(kit);
        // The button stands between the speaker and the rewards.
        const float middle = (SpeakerWidth - 346) / 2;
        return BackRoom.Make(kit,
            [
                kit.Desk(), kit.Surface(Surfaces.Halo(0xFFC88A)).Sized(1500, 620).Pinned(690, 1960).Shining(.42f), .. Board(),
                VictorsPhoto(kit), PlanPaper(kit), .. _badges.Select(badge => badge.Node), .. _notes.Reverse().Select(note => note.Node),
                kit.Upright("on the desk").Lies(things =>
                {
                    const float foot = 2050;
                    things.At(Corner.Top, new(.5f, 1 - foot / BackRoom.Height), middle * Fine, -foot - 70 * Spread).Rect.LocalScale = new(Spread);
                }).With(
                    kit.OnDesk(RoomThings.Coffee, 230, -524, 2000), Picture(Papers.Steam, 130, 210).Pinned(150, 1740).Stirring(new Drift(1.5f, 1, -5, 6, .8f)).Node,
                    kit.OnDesk(RoomThings.Pie, 270, -232, 2056), kit.OnDesk(RoomThings.Hat, 320, 118, 2050), kit.OnDesk(RoomThings.AddingMachine, 262, 486, 2030)),
            ],
            [
                kit.EnamelSign("evidence_board", 870, 150).Pinned(660, 326).Lies(sign => sign.At(Corner.Top, Corner.Center, 0, -326 / Fine).Rect.LocalScale = new(.85f)), _speaker, rewards,
                execute.At(Corner.Bottom, 0, 290).Lies(execute => execute.Sized(Math.Min(1200, Lying.Width - SpeakerWidth - 440), 214).At(Corner.Bottom, middle, 30)),
            ]);
    }

    /// <summary>The cork board: one for windows that stand, and a wide one for those that lie.</summary>
    static Node[] Board() =>
    [
        Picture(Papers.Board, Papers.BoardWidth, Papers.BoardHeight).Pinned(660, 1034).Lies(board => board.Sized(0, 0)).Node,
        Picture(Papers.WideBoard, 0, 0).Pinned(660, 1034).Lies(board => board.Sized(2900 * Spread, Papers.BoardHeight)).Node,
    ];

    /// <summary>Places a part beside Victor, in a window that lies.</summary>
    static void Hang<T>(T part, float fromVictor, float y, float near = Near) where T : IPlaced =>
        part.At(Corner.Top, Corner.Center, fromVictor * Spread, -y).Transform.LocalScale = new(near);

    /// <param name="place">The middle of the note, in a window that stands.</param>
    /// <param name="aside">The same in a window that lies: from Victor, and from the upper edge.</param>
    static ClueNote Note(Kit kit, Clue clue, int number, float turn, BoardParts.RopeWay way, Vector2 place, Vector2 aside)
    {
        var note = kit.ClueNote(clue, number, turn, way);
        // The rope always ends at the same place of Victor's photograph.
        var end = place.X + way.Width - BackRoom.Width / 2;
        note.Rope.Lies(rope => rope.Rect.Width = Math.Abs(end - aside.X * Spread / Near));
        return note.Pinned(place.X, place.Y).Lies(note => Hang(note, aside.X, aside.Y));
    }

    /// <summary>Victor's photograph. He is June's best customer, and gets one star of five.</summary>
    Node VictorsPhoto(Kit kit)
    {
        const float width = 433, height = 557;
        var shade = kit.Surface(Papers.Shade).Sized(width, height).At(Corner.Center);
        shade.Node.Add(new LampShade());
        var window = kit.Surface(Surfaces.Card(new(0xC89AF8, 0x6A3CC0), 0xD8CCB8, 8)).Fill(new(20, 20, 20, 146));
        window.Node.Add(new Mask());
        var face = kit.Surface().Sized(500, 500).At(Corner.Bottom, 0, -18);
        face.Node.Add(new Sitter(Cast.Crane, Mood.Grin, face));
        window.With(kit.Surface(Surfaces.Halo(0xFFE2FF)).Sized(440, 440).At(Corner.Center).Shining(.7f), face);
        _victor = Picture(Papers.Photograph, width, height).With(window, kit.Text("speaker_BadGuy", Letters.Value(56, 0x3A2A22)).Sized(380, 66).At(Corner.Bottom, 0, 76),
            kit.Row(8, [.. Enumerable.Range(0, 5).Select(star => kit.Icon(Icon.Star, 50).Shining(star == 0 ? 1 : .22f).Node)]).Sized(320, 54).At(Corner.Bottom, 0, 20));
        _victorTap = kit.TapArea().Fill();
        var photo = Node.Ui("victor").Sized(width, height).With(shade, _victor.Fill(), _victorTap, Picture(Papers.Tack, 66, 66).At(Corner.Top, Corner.Center, 0, -10));
        photo.Rect.LocalRotation = Rotations.Euler(0, 0, 1.5f);
        return photo.Pinned(660, 905).Lies(photo => Hang(photo, 0, 1078));
    }

    Node PlanPaper(Kit kit)
    {
        var shade = kit.Surface(Papers.Shade).Sized(348, 323).At(Corner.Center);
        shade.Node.Add(new LampShade());
        (_plan, _planTap) = (kit.Surface(Papers.Outline).Fill(), kit.TapArea().Fill());
        var paper = Node.Ui("plan").Sized(348, 323).With(shade, _plan, _planTap);
        paper.Rect.LocalRotation = Rotations.Euler(0, 0, 2.5f);
        return paper.Pinned(654, 1520).Lies(paper => Hang(paper, -Outer, 750));
    }
}
