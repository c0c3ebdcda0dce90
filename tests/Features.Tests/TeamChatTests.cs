using System.Net;
using System.Text;

namespace Features.Tests;

public sealed class TeamChatTests : IDisposable
{
    readonly HttpListener _server = new();
    readonly string _address, _file = Path.GetTempFileName();
    readonly List<(string Path, string? Key, string Body)> _heard = [];
    readonly Dictionary<string, string> _answers;

    public TeamChatTests()
    {
        for (var port = 49200; ; port++)
            try
            {
                _server.Prefixes.Clear();
                _server.Prefixes.Add(_address = $"http://127.0.0.1:{port}/");
                _server.Start();
                break;
            }
            catch (HttpListenerException) when (port < 49300)
            {
            }
        _answers = new()
        {
            ["/simple"] = "ok",
            ["/api/chat.postMessage"] = """{"ok":true,"ts":"17.3","more":1}""",
            ["/api/files.getUploadURLExternal"] = $$"""{"ok":true,"upload_url":"{{_address}}put","file_id":"F1"}""",
            ["/put"] = "thanks",
            ["/api/files.completeUploadExternal"] = """{"ok":true,"files":[{"id":"F1","title":"x"}]}""",
        };
        File.WriteAllText(_file, "what went wrong");
        _ = AnswerAsync();
    }

    TeamChatClient Chat => new(new(_address, $"{_address}simple", "secret", "C1"));

    public void Dispose()
    {
        _server.Close();
        File.Delete(_file);
    }

    [Fact]
    public async Task A_file_goes_into_the_thread_of_a_message()
    {
        var thread = await Chat.PostMessageExtendedAsync("It \"broke\" & how");
        await Chat.UploadFileAsync(_file, "the log", threadTs: thread);

        Assert.Equal(["/api/chat.postMessage", "/api/files.getUploadURLExternal", "/put", "/api/files.completeUploadExternal"], _heard.Select(one => one.Path));
        Assert.Equal("Bearer secret", _heard[0].Key);
        Assert.Equal(("C1", null, "It \"broke\" & how"), Json.FromText<Message>(_heard[0].Body) switch { var said => (said!.channel, said.thread_ts, said.text) });
        Assert.Equal([("token", "secret"), ("filename", Path.GetFileName(_file)), ("length", "15")], Fields(1));
        Assert.Equal([("file", "what went wrong")], Fields(2));
        Assert.Equal(
            [("token", "secret"), ("files", $$"""[{"id":"F1","title":"{{Path.GetFileName(_file)}}"}]"""), ("channel_id", "C1"), ("initial_comment", "the log"), ("thread_ts", "17.3")],
            Fields(3));
    }

    [Fact]
    public async Task A_plain_message_needs_no_token()
    {
        await new TeamChatClient(new(MessageUrl: $"{_address}simple")).PostMessageAsync("1 + 1");
        Assert.Equal("""payload={"channel":null,"thread_ts":null,"text":"1 + 1"}""", WebUtility.UrlDecode(_heard.Single().Body).Replace("\\u002B", "+"));
        Assert.Throws<ArgumentException>(() => new TeamChatClient(new(_address)));
    }

    [Theory]
    [InlineData("/simple", "ok\n", "Unexpected response: ok\n", 1)]
    [InlineData("/api/chat.postMessage", """{"ok":false,"error":"no_channel"}""", """Response contains error: {"ok":false,"error":"no_channel"}""", 1)]
    [InlineData("/api/files.getUploadURLExternal", "", "Get Upload URL failed: ", 1)]
    [InlineData("/api/files.completeUploadExternal", """{"ok":false}""", """Complete Upload failed: {"ok":false}""", 3)]
    public async Task Who_is_refused_hears_why(string path, string answer, string message, int requests)
    {
        _answers[path] = answer;
        var error = await Assert.ThrowsAsync<HttpRequestException>(() => path switch
        {
            "/simple" => Chat.PostMessageAsync("hello"),
            "/api/chat.postMessage" => Chat.PostMessageExtendedAsync("hello"),
            _ => Chat.UploadFileAsync(_file, ""),
        });
        Assert.Equal((message, requests), (error.Message, _heard.Count));
    }

    /// <summary>The fields of a form that was sent in parts.</summary>
    (string Name, string Value)[] Fields(int request)
    {
        var body = _heard[request].Body;
        return [.. body.Split(body[..body.IndexOf("\r\n", StringComparison.Ordinal)])[1..^1].Select(part =>
        {
            var (head, value) = part.Split("\r\n\r\n", 2) switch { var halves => (halves[0], halves[1]) };
            return (head.Split("name=")[1].Split(';', '\r')[0].Trim('"'), value[..^2]);
        })];
    }

    async Task AnswerAsync()
    {
        while (_server.IsListening)
        {
            var call = await _server.GetContextAsync();
            using var reader = new StreamReader(call.Request.InputStream);
            var path = call.Request.Url!.AbsolutePath;
            _heard.Add((path, call.Request.Headers["Authorization"], await reader.ReadToEndAsync()));
            call.Response.Close(Encoding.UTF8.GetBytes(_answers[path]), willBlock: false);
        }
    }

    sealed record Message(string channel, string? thread_ts, string text);
}
