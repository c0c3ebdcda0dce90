using LiveOps;

namespace Features;

/// <summary>The program itself: its language, its log and its accidents.</summary>
sealed class ProgramPage(
    RootReloadService game, LocalizationService languages, LiveOpsService liveOps, ForceUpdateHandler updates, Runtime runtime, DebugTools tools) : IDebugPage
{
    public string Name => "Game";

    /// <summary>All languages, also those that are still being written.</summary>
    public IEnumerable<DebugCommand> More => from code in LocalizationService.AllLanguages where Texts.Knows(code) select DebugCommand.Of($"Speak {code}", () =>
    {
        languages.CacheLangCode();
        languages.ChangeLanguage(code);
        languages.TryReloadGame();
    });

    [DebugAction("Restart", "All services begin anew, with what is saved.")]
    void Restart() => game.Reload();

    [DebugAction("Log less", "As \"Game.Texts=Error\": a class, or a project, and Info, Warning, Error or None. Until the game is closed.")]
    string SetLogLevel(string rule)
    {
        if (rule.Split('=', StringSplitOptions.TrimEntries) is not [{ Length: > 0 } name, var text] || !Enum.TryParse<LogLevel>(text, ignoreCase: true, out var level))
            return "Name=Level, please";
        Logger.Settings.CategoryLevels[name] = level;
        return $"{name} from {level} on";
    }

    [DebugAction("Export the log", "As a page for the browser, in the player's folder.")]
    string ExportLog() => LogExport.Write(runtime, tools.Folder);

    [DebugAction("Send the log to", "An address that takes files. It is asked for each time, and nothing is sent unasked.")]
    async Task<string> SendLog(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var place) ? await LogExport.Send(ExportLog(), place) : "That is no address.";

    [DebugAction("Demand an update", "As a backend does that is too new for this game. Only closing the game leads out of it.")]
    string DemandUpdate()
    {
        if (liveOps.Provider is not { } client)
            return "no backend has answered yet";
        updates.ShowUpdateRequiredAsync(ApplicationUpdateType.ForceUpdate, client.ForceUpdate).Detach();
        return "";
    }

    /// <summary>Only sets the mark of a lost save: the game itself isn't harmed.</summary>
    [DebugAction("Pretend that the save was lost", "The player is told at the next start, which comes at once.")]
    void LoseSave()
    {
        PrefsManager.Device.SetString(PrefKeys.LostSave, "save.damaged");
        game.Reload();
    }

    [DebugAction("Pretend that the game can't go on")]
    void Fail() => game.Fail(new InvalidOperationException("A developer wanted to see this."));
}
