using Art;
using Engine;
using Game;

namespace Bench;

/// <summary>What an interface of 500 widgets takes of a frame, without graphics calls.</summary>
static class UiFigures
{
    const double FrameTime = 1000 / 60d;

    public static async IAsyncEnumerable<Figure> MeasureAsync()
    {
        using var game = new Runtime();
        var kit = new Kit();
        var rows = Enumerable.Range(0, 72).Select(i => (Node)kit.Row(
            kit.Icon(Icon.Gem), kit.Value($"{i}"), kit.Text("upgrade", Letters.Caption()), kit.Space(), kit.Amount(Icon.Money, $"${i}K"))).ToArray();
        var screen = kit.Column(rows).Fill();
        var canvas = Node.Ui("canvas").With(screen);
        canvas.Add<Canvas>();
        game.Scenes.Active.Add(canvas);
        var widgets = canvas.All<Graphic>().Count() + canvas.All<Layout>().Count();
        var value = canvas.All<Label>().First();
        var turn = 0;

        void Frame()
        {
            game.Step();
            game.Ui.Paint(game.World.Atlas, static _ => { });
        }

        yield return new($"frame of {widgets} resting widgets", await Measure.MedianAsync(Frame), "ms", 1);
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            Frame();
        yield return new("  allocated by it", (GC.GetAllocatedBytesForCurrentThread() - allocated) / 100d, "B", 0);
        yield return new("  with one number changing", await Measure.MedianAsync(() =>
        {
            value.Text = (turn++ % 1000).ToString();
            Frame();
        }), "ms", FrameTime);
        yield return new("  with everything relaid", await Measure.MedianAsync(() =>
        {
            screen.Rect.Offsets = new(turn++ % 100, 0, 0, 0);
            Frame();
        }), "ms", FrameTime);
        for (var i = 0; i < 1000; i++)
            _ = game.Scenes.Active.Add(new("mover")).MoveTo(new(i), 1000);
        yield return new("  and 1,000 tweens besides", await Measure.MedianAsync(() =>
        {
            screen.Rect.Offsets = new(turn++ % 100, 0, 0, 0);
            Frame();
        }), "ms", FrameTime);
    }
}
