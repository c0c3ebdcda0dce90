using Engine;
using Game;
using Robot;
using SkiaSharp;
namespace Gallery;
static class Rushes
{
    public static void Save(Showroom room, string scene, string folder, Options options)
    {
        using var show = new SceneExhibit(scene).Begin("en", readsItself: false);
        var game = show.Game.Runtime;
        game.Screen.Resize(options.Width, options.Height);
        using var renderer = room.Render(game);
        var ui = show.Get<MUI>();
        var talk = ui.GetWindow<PlayerDialogueScreen>();
        var bubbles = show.Get<DialogueBubbleController>();
        var start = game.Clock.RealTime;
        var log = new List<string>();
        var (number, last, ended) = (0, -9d, -1d);
        var seen = new Dictionary<DialogueBubble, double>();
        var waiting = new Dictionary<DialogueBubble, double>();
        DialogueLine? shot = null;
        double shotAt = 0;
        Directory.CreateDirectory(folder);
        double Now() => game.Clock.RealTime - start;
        void Take(string why)
        {
            using var picture = room.Picture(game, after: 0);
            picture.SaveAs(Path.Combine(folder, $"{number:00}.jpg"));
            log.Add($"{number:00} {Now():0.0} {why}");
            number++;
            last = Now();
        }
        while (Now() < 260)
        {
            game.Step();
            foreach (var bubble in bubbles.Shown.ToArray())
                if (seen.TryAdd(bubble, Now()) && bubble.Content.Text.Length > 0)
                    waiting[bubble] = Now() + .7;
            foreach (var (bubble, since) in seen.ToArray())
                if (!bubble.IsShown && since >= 0)
                {
                    log.Add($"   bubble {Now() - since:0.0}s {bubble.Content.Text.Length} letters: {bubble.Content.Text}");
                    seen[bubble] = -1;
                }
            if (waiting.Values.Any(at => at <= Now()))
            {
                Take("BUBBLE " + string.Join(" / ", bubbles.Shown.Select(b => b.Content.Text)));
                foreach (var b in waiting.Keys.ToArray()) if (waiting[b] <= Now() + .3) waiting.Remove(b);
            }
            if (talk is { CurrentLine: { } line, IsPrintingNow: false })
            {
                if (shot != line)
                {
                    (shot, shotAt) = (line, Now());
                    game.Play(.3);
                    Take("TALK");
                }
                else if (Now() > shotAt + .9)
                    talk.Node.All<Button>().First().Click();
            }
            else if (Now() > last + 2.2 && talk.CurrentLine is null)
                Take("");
            if (ui.OpenedWindows.Any(window => window is CinematicEffectWindow)) ended = Now();
            if (ended >= 0 && Now() > ended + 2.5 || ended < 0 && Now() > 40) break;
        }
        Take("end");
        File.WriteAllLines(Path.Combine(folder, "log.txt"), log);
    }
}
