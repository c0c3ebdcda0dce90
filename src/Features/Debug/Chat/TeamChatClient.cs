using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Features;

/// <summary>Posts to a team's chat, answers in its threads, and uploads files there.</summary>
sealed class TeamChatClient
{
    static readonly JsonSerializerOptions Names = new() { PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower };

    readonly TeamChatSettings _chat;

    /// <exception cref="ArgumentException">The settings have neither an address for messages nor a token.</exception>
    public TeamChatClient(TeamChatSettings chat)
    {
        if (string.IsNullOrEmpty(chat.MessageUrl) && string.IsNullOrEmpty(chat.Token))
            throw new ArgumentException("Either messageUrl or token should be specified.");
        _chat = chat;
    }

    /// <summary>Posts a message that can't be answered. Needs no token.</summary>
    public async Task PostMessageAsync(string text)
    {
        using var client = new HttpClient();
        using var form = new FormUrlEncodedContent([new("payload", ToJson(new MessagePayload(null, null, text)))]);
        using var reply = await client.PostAsync(_chat.MessageUrl, form);
        var answer = await reply.EnsureSuccessStatusCode().Content.ReadAsStringAsync();
        if (answer != "ok")
            throw new HttpRequestException($"Unexpected response: {answer}");
    }

    /// <param name="threadTs">The message that this one answers.</param>
    /// <returns>What others name to answer the message.</returns>
    public async Task<string> PostMessageExtendedAsync(string text, string? threadTs = null, string? channelId = null)
    {
        using var client = new HttpClient();
        using var request = new HttpRequestMessage(HttpMethod.Post, Method("chat.postMessage"))
        {
            Headers = { Authorization = new("Bearer", _chat.Token) },
            Content = new StringContent(ToJson(new MessagePayload(channelId ?? _chat.Channel, threadTs, text)), Encoding.UTF8, "application/json"),
        };
        using var reply = await client.SendAsync(request);
        return (await Read<PostResponse>(reply, "Response contains error: ")).Ts;
    }

    /// <summary>Asks where to put the file, puts it there, and shows it in the channel.</summary>
    public async Task UploadFileAsync(string path, string comment, string? channelId = null, string? threadTs = null)
    {
        using var client = new HttpClient();
        var name = Path.GetFileName(path);
        await using var file = File.OpenRead(path);

        using var place = await client.PostAsync(Method("files.getUploadURLExternal"), Form(("filename", name), ("length", file.Length.ToString(CultureInfo.InvariantCulture))));
        var (_, url, id) = await Read<UploadUrlResponse>(place, "Get Upload URL failed: ");

        using var content = new MultipartFormDataContent { { new StreamContent(file), "file", name } };
        using var sent = await client.PostAsync(url, content);
        sent.EnsureSuccessStatusCode();

        using var shown = await client.PostAsync(Method("files.completeUploadExternal"), Form(
            ("files", ToJson(new[] { new UploadFileInfo(id, name) })), ("channel_id", channelId ?? _chat.Channel), ("initial_comment", comment), ("thread_ts", threadTs)));
        await Read<Response>(shown, "Complete Upload failed: ");
    }

    string Method(string name) => $"{_chat.Address?.TrimEnd('/')}/api/{name}";

    /// <summary>A form with the token and all fields that have a value.</summary>
    MultipartFormDataContent Form(params (string Name, string? Value)[] fields)
    {
        var form = new MultipartFormDataContent { { new StringContent(_chat.Token!), "token" } };
        foreach (var (name, value) in fields)
            if (!string.IsNullOrEmpty(value))
                form.Add(new StringContent(value), name);
        return form;
    }

    static string ToJson<T>(T value) => JsonSerializer.Serialize(value, Names);

    static async Task<T> Read<T>(HttpResponseMessage reply, string failure) where T : Response
    {
        var answer = await reply.EnsureSuccessStatusCode().Content.ReadAsStringAsync();
        return answer.Length > 0 && JsonSerializer.Deserialize<T>(answer, Names) is { Ok: true } read ? read : throw new HttpRequestException(failure + answer);
    }

    sealed record MessagePayload(string? Channel, string? ThreadTs, string Text);
    sealed record UploadFileInfo(string Id, string Title);
    record Response(bool Ok);
    sealed record PostResponse(bool Ok, string Ts) : Response(Ok);
    sealed record UploadUrlResponse(bool Ok, string UploadUrl, string FileId) : Response(Ok);
}
