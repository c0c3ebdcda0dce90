using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Gallery;

namespace Game.Tests;

public partial class TranslationTests
{
    [Fact]
    public void Translations_keep_places_and_tags_and_a_language_that_is_offered_has_all_texts()
    {
        Assert.Empty(TextFile.Strays());
        var files = TextFile.All();
        var faults =
            from language in LocalizationService.AllLanguages
            where language != "en"
            let isOffered = files[^1].Read(language).ContainsKey(Texts.Name)
            from file in files
            let english = file.Read("en")
            let translated = file.Read(language)
            from fault in Translation.Faults(language, english, translated)
                .Concat(isOffered ? Translation.Missing(language, english, translated).Select(key => $"{key} is missing") : [])
            select $"{file.In(language)}: {fault}";
        Assert.Empty(faults);
    }

    [Theory]
    [InlineData("ru", "Готово", "Миль: {0}", "{0} миля", "{0} мили")]
    [InlineData("ru", "Готово", "Миль: {0}", "миля", "{0}", "miles_one has [] for [{0}]")]
    [InlineData("ru", "Готово", "Миль: {0}", null, "", "miles_one is missing", "miles_few is missing")]
    [InlineData("de", "<b>Fertig</b>\n", "{0} Meilen", "eine Meile", null, "done has [</b> <b> \\n] for []")]
    [InlineData("de", null, "{1} Meilen", "{0} Meile", "{0} Meilen", "done is missing", "miles has [{1}] for [{0}]", "miles_few is unknown")]
    [InlineData("ja", "完了", "{0}マイル", null, null)]
    public void Nothing_that_a_translation_lacks_goes_unseen(string language, string? done, string? miles, string? one, string? few, params string[] faults)
    {
        var english = new Dictionary<string, string> { ["done"] = "Done", ["miles"] = "{0} miles", ["miles_one"] = "a mile" };
        var translated = new Dictionary<string, string?> { ["done"] = done, ["miles"] = miles, ["miles_one"] = one, ["miles_few"] = few };
        var texts = translated.Where(text => text.Value is not null).ToDictionary()!;
        Assert.Equal(faults, Translation.Missing(language, english, texts!).Select(key => $"{key} is missing").Concat(Translation.Faults(language, english, texts!)));
    }

    [Fact]
    public void The_code_asks_for_no_text_that_is_not_there()
    {
        var asked =
            from file in Directory.EnumerateFiles(Path.Combine(Path.GetDirectoryName(ThisFile())!, "../../../../src"), "*.cs", SearchOption.AllDirectories)
            where !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}")
            let code = File.ReadAllText(file)
            from match in Translated.Matches(code).Concat(file.EndsWith(".View.cs") ? NamedInView.Matches(code) : [])
            select (File: Path.GetFileName(file), Key: match.Groups[1].Value);
        Assert.Empty(asked.Where(text => !Texts.Of("en").ContainsKey(text.Key)).Distinct());
    }

    /// <summary>The key of a sign's translation is its English text. Both have to be changed together.</summary>
    [Fact]
    public void All_translated_signs_stand_somewhere()
    {
        var code = string.Concat(Directory.EnumerateFiles(Path.Combine(TextFile.Project, "src"), "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText));
        Assert.All(TextFile.All().Single(file => file.Name == "signs").Read("en").Keys, words => Assert.Contains($"\"{words}\"", code));
    }

    [Theory]
    [InlineData("SOLD", "OL6_LarryText1")]
    [InlineData("THANK YOU FOR NOT LITTERING", "OL6_LarryText2")]
    public void Larry_reads_out_what_can_be_read_below_him(string sign, string line)
    {
        var (signs, talk) = (TextFile.All().Single(file => file.Name == "signs"), TextFile.All().Single(file => file.Name == "training"));
        Assert.All(LocalizationService.AllLanguages, language => Assert.Contains(InCapitals(signs.Read(language)[sign]), InCapitals(talk.Read(language)[line])));

        static string InCapitals(string text) => text.ToUpperInvariant().Replace('ı', 'I').Replace('İ', 'I');
    }

    /// <summary>Finds keys that are translated directly, as in "key".Localized().</summary>
    [GeneratedRegex("""(?<!\$)"([^"\\_][^"\\]*)"\)*\.(?:Localized|LocalizedOrTerm|ForAmount)\(""")]
    private static partial Regex Translated { get; }

    /// <summary>Finds keys that views hand to the kit. Nothing else in views is written like them.</summary>
    [GeneratedRegex("""(?<!\$)"([a-z0-9]+(?:_[A-Za-z0-9]+)+)(?:")""")]
    private static partial Regex NamedInView { get; }

    static string ThisFile([CallerFilePath] string path = "") => path;
}
