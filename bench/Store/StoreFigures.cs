using System.Text.Json;
using Engine;
using Game;

namespace Bench;

/// <summary>What the player's save takes, beside a plain JSON file of the same content.</summary>
static class StoreFigures
{
    const int Keys = 1000;

    public static async IAsyncEnumerable<Figure> MeasureAsync()
    {
        var folder = Directory.CreateTempSubdirectory();
        var data = new DataFolder(folder.FullName);
        var content = Enumerable.Range(0, Keys).ToDictionary(i => $"SomeKeyOfAFeature{i}", i => $"{{\"level\":{i},\"seen\":true}}");
        KeyValueStore Open() => new(data, "save", message => throw new InvalidOperationException(message));
        using var game = new Runtime(TimeProvider.System);

        var file = Path.Combine(folder.FullName, "plain.json");
        var round = 0;
        void WritePlain()
        {
            content["SomeKeyOfAFeature0"] = $"{round++}";
            using var stream = File.Create(file);
            JsonSerializer.Serialize(stream, content);
            stream.Flush(flushToDisk: true);
        }
        var plainWrite = await Measure.MedianAsync(WritePlain, 60);
        var plainRead = await Measure.MedianAsync(() => JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(file)));

        PrefsManager.Open(Open(), game.Clock);
        PrefsManager.Together(() =>
        {
            foreach (var (key, value) in content)
                PrefsManager.SetString(key, value);
        });
        PrefsManager.ForceSave();

        yield return new($"read a plain file of {Keys} keys", plainRead, "ms");
        yield return new($"open the store of {Keys} keys", await Measure.MedianAsync(() => _ = Open()), "ms", Goal: plainRead + 1);
        yield return new("write the plain file", plainWrite, "ms");
        var flush = await Measure.MedianAsync(() =>
        {
            PrefsManager.SetInt("round", round++);
            PrefsManager.ForceSave();
        }, 60);
        yield return new("change a key and save the store", flush, "ms", Goal: 2 * plainWrite + 1);

        const int times = 1000;
        var read = await Measure.MedianAsync(() =>
        {
            for (var i = 0; i < times; i++)
                PrefsManager.GetString("SomeKeyOfAFeature500");
        });
        yield return new("read a key", read * 1e6 / times, "ns", Goal: 500);
        var write = await Measure.MedianAsync(() => PrefsManager.Together(() =>
        {
            for (var i = 0; i < times; i++)
                PrefsManager.SetInt("round", i);
        }));
        yield return new("write a key", write * 1e6 / times, "ns", Goal: 500);

        folder.Delete(recursive: true);
        yield return new("files written in ten minutes of rest", Robot.RestDrill.CountWrites(minutes: 10), "", Goal: 0);
    }
}
