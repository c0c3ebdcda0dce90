using Gallery;
using Robot;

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
            if (exhibit.Event is { } id)
            {
                game.Root!.Get<MSceneLoader>().LoadLevelEventLevel(game.Root.All<IEventLevel>().Single(level => level.Id == id));
                game.EnterLevel();
            }
            exhibit.Open(game.Level!);
            game.Play(1);
            faults.AddRange(exhibit.Faults(game.Level!));
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void The_first_picture_speaks_the_language_of_the_players_system_and_then_his_own()
    {
        var save = new MemoryStore();
        Assert.Contains(Hint(save), Hints("de"));
        save.SetString(PrefKeys.UsedLanguage, "fr");
        Assert.Contains(Hint(save), Hints("fr"));

        static string Hint(MemoryStore save)
        {
            using var game = new GameHost(save, isWatched: false, host: new GermanDesk());
            var known = Hints("en").Concat(Hints("de")).Concat(Hints("fr")).ToHashSet();
            return game.Runtime.Scenes.Lasting.All<Label>().Select(label => label.Text).Single(known.Contains);
        }

        static IEnumerable<string> Hints(string language) => Texts.Of(language).Where(text => text.Key.StartsWith("loader_hint_")).Select(text => text.Value);
    }

    [Fact]
    public void A_language_whose_letters_this_machine_lacks_is_not_offered_and_gives_way_to_the_systems_but_stays_saved()
    {
        // No character at all: fonts with icons fill even the ranges for private use.
        const string strange = "\uFFFF";
        var own = Texts.NameOf("ja")!;
        var save = new MemoryStore();
        save.SetString(PrefKeys.UsedLanguage, "ja");
        try
        {
            Texts.Add("ja", new Dictionary<string, string> { [Texts.Name] = strange });
            using var game = new GameHost(save, isWatched: false, host: new GermanDesk());
            Assert.Equal("de", Texts.Language);
            Assert.DoesNotContain("ja", LocalizationService.AvailableLanguages);
            game.EnterLevel();
            Assert.Equal("de", Texts.Language);
            Assert.Equal("ja", save.GetString(PrefKeys.UsedLanguage));
        }
        finally
        {
            Texts.Add("ja", new Dictionary<string, string> { [Texts.Name] = own });
        }
        Assert.Contains("ja", LocalizationService.AvailableLanguages);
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

    [Fact]
    public void Who_changes_the_language_during_the_opening_is_told_the_rest_in_it_and_the_level_follows()
    {
        LongLanguage.Teach();
        using var game = new GameHost(new MemoryStore(), seed: 1, isWatched: false, withTutorials: true);
        game.EnterLevel();
        var (pupil, level, languages, steps) = (new Pupil(game), game.Level!, game.Root!.Get<LocalizationService>(), new List<TutorialKey>());
        level.Get<StartTutorial>().StepCompleted += step =>
        {
            steps.Add(step);
            if (step != TutorialKey.FirstQuestClaimed)
                return;
            languages.CacheLangCode();
            languages.ChangeLanguage(LongLanguage.Code);
            languages.TryReloadGame();
            var quest = level.Get<MLevelQuest>().QuestPresenter.ShownQuests[0];
            Assert.Contains(level.Get<LessonQuests>().ActivePanel!.All<Label>(), label => label.Text == quest.Description);
        };
        pupil.Attend();
        game.Play(.1);
        game.EnterLevel();

        Assert.Equal(TutorialKey.EmployeeBought, steps[^1]);
        Assert.NotSame(level, game.Level);
        Assert.Single(game.Level!.Get<MLevelStats>().Stats.GetStat(StationType.GasStation).EmployeeIndices);
    }

    [Fact]
    public void Tips_fit_into_a_narrow_window_where_letters_are_wide()
    {
        using var player = new Newcomer();
        var gear = player.Ui.GetWindow<GameScreen>().SettingsButton.Rect;
        foreach (var language in new[] { "ja", "ko", "zh-CN" })
        {
            Texts.Language = language;
            foreach (var hint in Texts.Of("en").Keys.Where(key => key.StartsWith("quest_") && key.EndsWith("_hint")).Append("star_bar_tip"))
            {
                player.Get<TipController>().ShowTip(hint, gear);
                Assert.InRange(player.Ui.Overlay.All<SpammedTip>(includeInactive: false).Single().Node.Children[0].Rect.Width, 1, player.Ui.Canvas.Width);
            }
        }
    }

    [Theory]
    [InlineData("en", "|_one||||||")]
    [InlineData("ru", "|_one|_few|||_one|_few|")]
    [InlineData("pl", "|_one|_few||||_few|")]
    [InlineData("fr", "_one|_one||||||")]
    [InlineData("ja", "|_one||||||")]
    public void Each_language_counts_by_its_own_rules(string language, string forms) =>
        Assert.Equal(forms, string.Join('|', new[] { 0, 1, 2, 5, 12, 21, 22, 112 }.Select(amount => Plurals.FormFor(language, amount))));

    [Fact]
    public void Counts_times_and_capitals_follow_the_language_and_what_it_lacks_is_english()
    {
        Texts.Add("en", new Dictionary<string, string> { ["brand_new"] = "{0} places", ["brand_new_one"] = "{0} place" });
        Texts.Add("ru", new Dictionary<string, string>
        {
            ["boardgame_miles_to_go"] = "Ещё {0} миль", ["boardgame_miles_to_go_one"] = "Ещё {0} миля", ["boardgame_miles_to_go_few"] = "Ещё {0} мили",
            ["quest_open_box"] = "Сундуков: {0}", ["quest_open_box_one"] = "Сундук", ["time_days"] = "{0} д", ["time_hours"] = "{0} ч",
        });
        Texts.Language = "ru";
        Assert.Equal(["Ещё 5 миль", "Ещё 21 миля", "Ещё 3 мили"], new[] { 5, 21, 3 }.Select(miles => "boardgame_miles_to_go".Localized(miles)));
        Assert.Equal(["Сундук", "Сундуков: 21"], new[] { 1, 21 }.Select(chests => "quest_open_box".Localized(chests)));
        Assert.Equal(["1 place", "3 places"], new[] { 1, 3 }.Select(places => "brand_new".Localized(places)));
        Assert.Equal(("1 д 4 ч", "1\u00A0200.5"), (TimeSpan.FromHours(28).FormatTimeEV4Max2(), $"{1200.5:N1}"));

        Assert.Equal("ЁЛКА IS ẞ", "Ёлка is ß".InCapitals());
        Texts.Language = "tr";
        Assert.Equal("BENZİNCİ ILIK 東京", "Benzinci ılık 東京".InCapitals());
        Assert.Equal("DOTTIE TEMİZ CONNIE", $"{"manager_rare_entertainment".Localized()} {"m_mafia_2".Localized()}".InCapitals());
        Assert.Equal("Yalnız Benzinci 東京", "YALNIZ BENZİNCİ 東京".FromCapitals());
    }

    sealed class GermanDesk : Host
    {
        public override string Language => "de-AT";
    }
}
