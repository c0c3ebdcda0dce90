using System.Net;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Features;

/// <summary>Makes a page of the log that can be read in a browser and sent to somebody.</summary>
static class LogExport
{
    const string Style = "body{font:13px monospace;white-space:pre-wrap}.WARNING{color:#a60}.ERROR{color:#c00}";

    /// <returns>The file.</returns>
    public static string Write(Runtime game, DataFolder folder)
    {
        var log = game.Host.Data!.ReadText("log.txt") ?? throw new IOException("There is no log.");
        var name = GetName("Marrowgate Highway", game.Host.AppVersion, game.Clock.Now, Environment.MachineName);
        folder.WriteText(name, ToPage(name, log) + TakePicture(game.Display));
        return Path.Combine(folder.Path, name);
    }

    /// <returns>What the address answers.</returns>
    /// <exception cref="HttpRequestException">It takes no files, or isn't there.</exception>
    public static async Task<string> Send(string file, Uri address)
    {
        using var client = new HttpClient();
        using var form = new MultipartFormDataContent { { new StreamContent(File.OpenRead(file)), "file", Path.GetFileName(file) } };
        using var answer = await client.PostAsync(address, form);
        return $"{answer.EnsureSuccessStatusCode().StatusCode}";
    }

    /// <summary>Tells exports of several machines and runs apart, on any system.</summary>
    public static string GetName(string product, string version, DateTime time, string machine) =>
        Regex.Replace($"Log-{product}_{version}_{time:yyyy-MM-dd_HH-mm-ss}_{machine}.html", "[^ -~]+|[^A-Za-z0-9_. -]", "_");

    public static string ToPage(string title, string log)
    {
        var page = new StringBuilder($"<!doctype html><meta charset=\"utf-8\"><title>{WebUtility.HtmlEncode(title)}</title><style>{Style}</style>\n");
        var look = "";
        foreach (var line in log.ReplaceLineEndings("\n").Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            // What belongs to a failure follows it without a time of its own.
            if (line is [>= '0' and <= '9', >= '0' and <= '9', ':', ..])
                look = line.Split(' ') is [_, "WARNING" or "ERROR", ..] words ? words[1] : "";
            page.Append($"<div class=\"{look}\">{WebUtility.HtmlEncode(line)}</div>\n");
        }
        return page.ToString();
    }

    /// <summary>What the window showed when the log ended. Nothing without a window.</summary>
    static string TakePicture(Display display) => display.Capture() is { Pixels: { } picture }
        ? $"<img src=\"data:image/jpeg;base64,{Convert.ToBase64String(picture.Encode(SKEncodedImageFormat.Jpeg, 80).ToArray())}\">\n"
        : "";
}
