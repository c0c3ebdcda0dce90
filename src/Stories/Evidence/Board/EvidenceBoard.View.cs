namespace Stories;

partial class EvidenceBoard
{
    const float SpeakerWidth = 900;

    ClueNote[] _notes;
    PlanBadge[] _badges;
    Image _victor, _plan;
    Button _victorTap, _planTap;
    Speaker _speaker;

    protected override Node Build(Kit kit)
    {
        var clues = Evidence.Case.Clues;
        _notes =
        [
            kit.ClueNote(clues[0], 1, 4, new(420, 138)).Pinned(233, 675), kit.ClueNote(clues[1], 2, -3, new(-436, 127)).Pinned(1087, 686),
            kit.ClueNote(clues[2], 3, -3, new(250, -62)).Pinned(227, 1107), kit.ClueNote(clues[3], 4, 3, new(-232, -70)).Pinned(1093, 1118),
            kit.ClueNote(clues[4], 5, 2, new(248, -238)).Pinned(233, 1536),
        ];
        _badges = [kit.PlanBadge(6, 8).Pinned(990, 1462), kit.PlanBadge(7, -8).Pinned(1160, 1556)];
        _speaker = kit.Speaker(SpeakerWidth).At(Corner.BottomLeft, 18, 22);
        var (rewards, execute) = BuildButtons(kit);
        return BackRoom.Make(kit,
            [
                kit.Desk(), kit.Surface(Surfaces.Halo(0xFFC88A)).Sized(1500, 620).Pinned(690, 1960).Shining(.42f), Picture(Papers.Board, Papers.BoardWidth, Papers.BoardHeight).Pinned(660, 1034),
                VictorsPhoto(kit), PlanPaper(kit), .. _badges.Select(badge => badge.Node), .. _notes.Reverse().Select(note => note.Node),
                kit.OnDesk(RoomThings.Coffee, 230, -524, 2000), Picture(Papers.Steam, 130, 210).Pinned(150, 1740).Stirring(new Drift(1.5f, 1, -5, 6, .8f)),
                kit.OnDesk(RoomThings.Pie, 270, -232, 2056), kit.OnDesk(RoomThings.Hat, 320, 118, 2050), kit.OnDesk(RoomThings.AddingMachine, 262, 486, 2030),
            ],
            [kit.EnamelSign("evidence_board", 870, 150).Pinned(660, 326), _speaker, rewards, execute.At(Corner.Bottom, 0, 290)]);
    }

    /// <summary>Our best customer. He asks for a rating after every crime.</summary>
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
        return photo.Pinned(660, 905);
    }

    Node PlanPaper(Kit kit)
    {
        var shade = kit.Surface(Papers.Shade).Sized(348, 323).At(Corner.Center);
        shade.Node.Add(new LampShade());
        (_plan, _planTap) = (kit.Surface(Papers.Outline).Fill(), kit.TapArea().Fill());
        var paper = Node.Ui("plan").Sized(348, 323).With(shade, _plan, _planTap);
        paper.Rect.LocalRotation = Rotations.Euler(0, 0, 2.5f);
        return paper.Pinned(654, 1520);
    }
}
