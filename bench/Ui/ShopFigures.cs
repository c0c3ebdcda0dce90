using System.Diagnostics;
using Engine;
using Game;

namespace Bench;

/// <summary>How smoothly the longest page of the game opens and scrolls, without graphics calls. Each row is its slowest frame.</summary>
static class ShopFigures
{
    const double FrameTime = 1000 / 60d;
    const int Rounds = 9;

    public static async IAsyncEnumerable<Figure> MeasureAsync()
    {
        await Task.CompletedTask;
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, 1);
        save.SetInt(PrefKeys.NewCardsShownLevel, 1);
        using var game = new GameHost(save);
        game.Runtime.Screen.Resize(720, 1280);
        game.EnterLevel();
        game.Play(3);

        yield return new("the shop opens for the first time", Open(), "ms");
        var page = game.Level!.Get<MUI>().OpenedWindows[^1];
        var list = page.Node.All<ScrollView>().First(view => view.Vertical);
        yield return new("  is scrolled from end to end", Middle(Scroll), "ms", FrameTime);
        yield return new("  opens again", Middle(() =>
        {
            page.Close();
            game.Play(1);
            return Open();
        }), "ms", FrameTime);

        double Open()
        {
            var slowest = Frame(() => game.Level!.Get<IShop>().Show(ShopPlace.Offers));
            for (var i = 0; i < 30; i++)
                slowest = Math.Max(slowest, Frame());
            return slowest;
        }

        double Scroll()
        {
            var slowest = 0d;
            for (var way = list.Position.Y > .5f ? 40 : -40; list.Range.Y - list.Offset.Y >= way && list.Offset.Y >= -way;)
                slowest = Math.Max(slowest, Frame(() => list.Offset += new System.Numerics.Vector2(0, way)));
            return slowest;
        }

        double Frame(Action? first = null)
        {
            var start = Stopwatch.GetTimestamp();
            first?.Invoke();
            game.Runtime.Step();
            game.Runtime.Ui.Paint(game.Runtime.World.Atlas, static _ => { });
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }

    static double Middle(Func<double> measure) => Enumerable.Range(0, Rounds).Select(_ => measure()).Order().ElementAt(Rounds / 2);
}
