using Robot;

namespace Gallery;

/// <summary>
/// A scene for reading: a picture of each line, of each bubble, and of every two seconds in which nobody talks. The log beside them says when
/// each was taken, and for how long a bubble could be read.
/// </summary>
sealed class Rushes
{
    /// <summary>Seconds to wait: without a word until the next picture, until a bubble is open, for a line to be read, and after the scene.</summary>
    const double Silence = 2.2, Opening = .7, Reading = 1.2, Afterwards = 2.5;

    readonly Showroom _room;
    readonly Runtime _game;
    readonly string _folder;
    readonly MUI _ui;
    readonly DialogueBubbleController _bubbles;
    readonly Dictionary<DialogueBubble, double> _said = [];
    readonly List<string> _log = [];
    readonly double _start;
    double _last = double.NegativeInfinity, _bubbleIsOpen = double.PositiveInfinity;
    int _pictures;

    Rushes(Showroom room, Screening scene, string folder)
    {
        (_room, _game, _folder, _ui, _bubbles) = (room, scene.Game.Runtime, folder, scene.Get<MUI>(), scene.Get<DialogueBubbleController>());
        _start = _game.Clock.RealTime;
    }

    double Now => _game.Clock.RealTime - _start;

    public static void Save(Showroom room, string scene, string folder, Options options)
    {
        using var screening = new SceneExhibit(scene).Begin(options, readsItself: false);
        using var renderer = room.Render(screening.Game.Runtime);
        // A scene that has become shorter would leave some of its old pictures behind.
        foreach (var old in Directory.CreateDirectory(folder).EnumerateFiles("??.jpg"))
            old.Delete();
        new Rushes(room, screening, folder).Watch();
    }

    void Watch()
    {
        var talk = _ui.GetWindow<PlayerDialogueScreen>();
        for (var end = 40d; Now < end;)
        {
            _game.Step();
            if (_ui.OpenedWindows.Any(window => window is CinematicEffectWindow))
                end = Now + Afterwards;
            Hear();
            if (talk is { CurrentLine: not null, IsPrintingNow: false })
            {
                _game.Play(Reading / 4);
                Take("TALK");
                _game.Play(Reading * 3 / 4);
                talk.Node.All<Button>().First().Click();
            }
            else if (talk.CurrentLine is null && Now > _last + Silence)
                Take("");
        }
        File.WriteAllLines(Path.Combine(_folder, "log.txt"), _log);
    }

    void Hear()
    {
        foreach (var bubble in _bubbles.Shown)
            if (bubble.Content.Text.Length > 0 && _said.TryAdd(bubble, Now))
                _bubbleIsOpen = Now + Opening;
        if (Now > _bubbleIsOpen)
        {
            _bubbleIsOpen = double.PositiveInfinity;
            Take("BUBBLE " + string.Join(" / ", _said.Keys.Select(bubble => bubble.Content.Text)));
        }
        foreach (var (bubble, since) in _said.Where(said => !said.Key.IsShown).ToArray())
        {
            _log.Add($"   {bubble.Content.Text} for {Now - since:0.0} s");
            _said.Remove(bubble);
        }
    }

    void Take(string what)
    {
        using var picture = _room.Picture(_game, after: 0);
        picture.SaveAs(Path.Combine(_folder, $"{_pictures:00}.jpg"));
        _log.Add($"{_pictures++:00} {Now:0.0} {what}");
        _last = Now;
    }
}
