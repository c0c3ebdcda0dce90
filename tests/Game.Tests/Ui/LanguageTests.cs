using Engine;
using Gallery;

namespace Game.Tests;

/// <summary>The language is one for all games of a process, so these run alone.</summary>
[CollectionDefinition(nameof(LanguageTests), DisableParallelization = true)]
[Collection(nameof(LanguageTests))]
public sealed class LanguageTests : IDisposable
{
    public void Dispose() => Texts.Language = "en";

    [Fact]
    public void Every_window_has_room_for_a_language_that_needs_much_of_it()
    {
        LongLanguage.Teach();
        var faults = new List<string>();
        foreach (var exhibit in Exhibit.All().OfType<WindowExhibit>())
        {
            var save = new MemoryStore();
            save.SetString(PrefKeys.UsedLanguage, LongLanguage.Code);
            using var game = new GameHost(save, isWatched: false);
            game.EnterLevel();
            exhibit.Open(game.Level!);
            game.Play(1);
            faults.AddRange(exhibit.Faults(game.Level!));
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Open_windows_speak_a_new_language_at_once_and_the_level_follows_when_the_player_keeps_it()
    {
        LongLanguage.Teach();
        using var game = new GameHost(new MemoryStore());
        game.EnterLevel();
        var languages = game.Root!.Get<LocalizationService>();
        var popup = game.Level!.Get<MUI>().ShowWindow<AlertPopup>();
        popup.Apply(new("cancel"));
        languages.CacheLangCode();
        languages.ChangeLanguage(LongLanguage.Code);
        Assert.Contains(popup.Node.All<Label>(), label => label.Text == LongLanguage.Of("CANCEL"));

        languages.ChangeLanguage("en");
        languages.TryReloadGame();
        var level = game.Level;
        game.Play(1);
        Assert.Same(level, game.Level);

        languages.ChangeLanguage(LongLanguage.Code);
        languages.TryReloadGame();
        game.Play(.1);
        game.EnterLevel();
        Assert.NotSame(level, game.Level);
        Assert.Equal(LongLanguage.Code, PrefsManager.GetString(PrefKeys.UsedLanguage));
    }
}
