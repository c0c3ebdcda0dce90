namespace Features;

/// <summary>Tells the team what has happened, with the log. Nothing is sent before a developer has said where to.</summary>
sealed class TeamChatPage(Runtime game, DebugTools tools) : IDebugPage
{
    string? _last;

    public string Name => "Team chat";

    [DebugAction("Set its address", "That of the service, for which a token is needed, too.")]
    string SetAddress(string address) => SetUrl(address, chat => chat with { Address = address });

    [DebugAction("Set its token", "It stays in the folder debug.")]
    void SetToken(string token) => tools.Chat = tools.Chat with { Token = token };

    [DebugAction("Set its channel", "By its id.")]
    void SetChannel(string id) => tools.Chat = tools.Chat with { Channel = id };

    [DebugAction("Set an address for messages alone", "One that needs no token.")]
    string SetMessageUrl(string address) => SetUrl(address, chat => chat with { MessageUrl = address });

    [DebugAction("Post")]
    async Task<string> Post(string text)
    {
        if (Service is { } service)
            _last = await service.PostMessageExtendedAsync(text);
        else if (tools.Chat is { MessageUrl: not null } chat)
            await new TeamChatClient(chat).PostMessageAsync(text);
        else
            return Off;
        return "posted";
    }

    [DebugAction("Answer", "The last message that was posted here.")]
    async Task<string> Answer(string text)
    {
        if (Service is not { } service)
            return Off;
        if (_last is null)
            return "nothing was posted yet";
        await service.PostMessageExtendedAsync(text, _last);
        return "posted";
    }

    [DebugAction("Upload the log", "With a word on what went wrong. It joins the last message that was posted here.")]
    async Task<string> Upload(string comment)
    {
        if (Service is not { } service)
            return Off;
        await service.UploadFileAsync(LogExport.Write(game, tools.Folder), comment, threadTs: _last);
        return "uploaded";
    }

    const string Off = "it has no address and token yet";

    /// <summary>Null until both address and token are set.</summary>
    TeamChatClient? Service => tools.Chat is { Address: not null, Token: not null } chat ? new(chat) : null;

    string SetUrl(string address, Func<TeamChatSettings, TeamChatSettings> with)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var place) || place.Scheme is not ("http" or "https"))
            return "that is no address";
        tools.Chat = with(tools.Chat);
        return "";
    }
}
