using Robot;

namespace Gallery;

/// <summary>A scene of the story in its level, from its first moment.</summary>
sealed record SceneExhibit(string Name) : Exhibit("story", Name, _ => { })
{
    /// <param name="options">Scenes are laid out for the size of the window in which they begin.</param>
    /// <param name="readsItself">Whether the scene taps through its own dialogues, for pictures.</param>
    public Screening Begin(Options options, bool readsItself)
    {
        var save = new MemoryStore();
        save.SetString(PrefKeys.UsedLanguage, options.Language);
        var screening = new Screening(Name, isReplay: true, isWatched: true, save: save);
        screening.Game.Runtime.Screen.Resize(options.Width, options.Height);
        screening.PlayUpToIt();
        if (readsItself)
            Read(screening.Get<MUI>().GetWindow<PlayerDialogueScreen>()).Detach();
        return screening;
    }

    /// <summary>Taps through a dialogue.</summary>
    public static async Task Read(PlayerDialogueScreen talk)
    {
        while (true)
        {
            await Wait.Until(() => talk is { CurrentLine: not null, IsPrintingNow: false });
            await Wait.Seconds(.5);
            talk.Node.All<Button>().First().Click();
        }
    }
}
