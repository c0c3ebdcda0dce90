using System.Numerics;

namespace Engine.Tests;

public sealed class TextLayoutTests
{
    static readonly TextStyle Style = new() { Size = 40 };
    readonly TextLayout _layout = new();

    [Fact]
    public void A_box_of_the_preferred_width_neither_breaks_nor_shrinks_the_text()
    {
        _layout.Set("Serve 40 burgers, then 15 more", Style, default);
        var box = new Vector2(_layout.PreferredWidth, 60);
        _layout.Set(_layout.Text, Style with { Wrap = true, SmallestSize = 10 }, box);
        Assert.Equal((1, 40), (_layout.LineCount, _layout.FontSize));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_fitted_text_fills_its_box_and_grows_again_when_it_has_room(bool wrap)
    {
        var style = Style with { SmallestSize = 5, Wrap = wrap };
        const string text = "Upgrade every station of the highway";
        _layout.Set(text, style, new(200, 60));
        Assert.InRange(_layout.FontSize, 5, 39);
        Assert.InRange(_layout.Size.X, wrap ? 100 : 195, 200.2f);
        Assert.InRange(_layout.Size.Y, 5, 60.1f);

        _layout.Set("Go", style, new(200, 60));
        Assert.Equal(40, _layout.FontSize);
        _layout.Set(text, style, new(200, 60));
        _layout.Set(text, style, new(2000, 60));
        Assert.Equal(40, _layout.FontSize);
    }

    [Fact]
    public void Lines_end_between_words_and_centred_ones_ignore_the_blank_there()
    {
        _layout.Set("one two three", Style with { Wrap = true }, new(TextLayout.Measure("one two", Style).X + 1, 300));
        var (o, t) = (_layout.Character(0), _layout.Character(8));
        Assert.Equal((2, 0, 1), (_layout.LineCount, o.Line, t.Line));
        Assert.False(_layout.Character(7).Visible);
        Assert.InRange(o.Min.X, 0, 4);
    }

    [Theory]
    [InlineData("one two six ten men", "one two six ten", "one two six")]
    [InlineData("Benzintankstellenhandel zu", "Benzintankstellenhandel", "Benzintankstellenhandel")]
    public void Centred_lines_are_as_even_as_whole_words_allow(string text, string fits, string longest)
    {
        var style = Style with { Wrap = true, Align = TextAlign.Center };
        _layout.Set(text, style, new(TextLayout.Measure(fits, style).X + 5, 500));
        Assert.Equal(TextLayout.Measure(longest, style).X, _layout.Size.X, .1f);
    }

    [Theory]
    [InlineData("Car Wash: hire a worker", "Car Wash: hire a", "hire a worker")]
    [InlineData("Green Fuel: build", "Green Fuel:", "build")]
    [InlineData("What you won goes home with you", "What you won goes home with", "with you")]
    public void A_last_word_has_company_and_names_stay_whole(string text, string fits, string last)
    {
        var style = Style with { Wrap = true, Align = TextAlign.Left };
        _layout.Set(text, style, new(TextLayout.Measure(fits, style).X + 5, 500));
        Assert.Equal(last, text[Enumerable.Range(0, text.Length).First(letter => _layout.Character(letter).Line == 1)..]);
    }

    [Theory]
    [InlineData("die Tankstellen\u00ADbesitzer", "Tankstellen-", 3)]
    [InlineData("die Tankstellen\u00ADbesitzer", "die Tankstellenbesitzer", 1)]
    [InlineData("Benzin-Diesel-Mix", "Benzin-Diesel-", 2)]
    public void A_word_too_long_for_a_line_ends_at_a_hyphen_also_at_a_hidden_one(string text, string longest, int lines)
    {
        var width = TextLayout.Measure(longest, Style).X;
        _layout.Set(text, Style with { Wrap = true, SmallestSize = 10, Align = TextAlign.Left }, new(width + 1, 500));
        Assert.Equal((lines, 40), (_layout.LineCount, _layout.FontSize));
        Assert.Equal(width, _layout.Size.X, .5f);
    }

    [Fact]
    public void Marks_below_and_above_letters_dont_touch_however_close_the_lines_are()
    {
        const string above = "पूछूँ", below = "मैंने कीं";
        var style = Style with { LineHeight = .85f };
        var distance = TextLayout.Measure($"{above}\n{below}", style).Y - TextLayout.Measure(above, style).Y;
        Assert.True(distance > Font.Black.Outline(above, 40).TightBounds.Bottom - Font.Black.Outline(below, 40).TightBounds.Top);
    }

    [Fact]
    public void A_text_of_blanks_has_no_visible_character()
    {
        _layout.Set(" \n", Style with { Wrap = true, SmallestSize = 10 }, new(100, 300));
        Assert.Equal((2, 2, false), (_layout.CharacterCount, _layout.LineCount, _layout.Character(1).Visible));
    }

    [Fact]
    public void Capitals_stand_in_the_middle_of_the_box()
    {
        _layout.Set("H", Style, new(100, 100));
        var letter = _layout.Character(0);
        Assert.Equal(50, (letter.Min.Y + letter.Max.Y) / 2, .2f);
        Assert.Equal(50, (letter.Min.X + letter.Max.X) / 2, .5f);
    }

    [Fact]
    public void Typing_a_text_out_does_not_move_it()
    {
        var atlas = new Atlas();
        _layout.Set("<b>Hi</b> you", Style, new(300, 60));
        var all = _layout.Quads(atlas, 1).ToArray();
        _layout.ShownCharacters = 3;
        Assert.Equal(all[..2], _layout.Quads(atlas, 1).ToArray());
        Assert.False(_layout.Character(3).Visible);
    }

    [Fact]
    public void Colours_that_touch_keep_their_letters_while_they_are_typed()
    {
        _layout.Set("<color=#FF0000>a</color><color=#0000FF>bc</color>", Style, new(300, 60));
        _layout.ShownCharacters = 2;
        Assert.Equal([Color.Hex(0xFF0000), Color.Hex(0x0000FF)], _layout.Quads(new(), 1).ToArray().Select(quad => quad.Top));
    }

    [Fact]
    public void A_resting_text_allocates_nothing()
    {
        var atlas = new Atlas();
        var style = Style with { Outline = new(Color.Black), SmallestSize = 20 };
        Show();
        Assert.Equal(0, Garbage.Of(() => Show()));

        void Show()
        {
            _layout.Set("$48.2M", style, new(200, 60));
            _layout.Quads(atlas, 1);
        }
    }

    [Theory]
    [InlineData("abc", "012")]
    [InlineData("אבג", "210")]
    [InlineData("אב 12 ab!", "867534210")]
    [InlineData("ab אב 1,2 cd", "01267854391011")]
    public void Words_stand_in_the_order_of_their_script(string text, string fromTheLeft)
    {
        _layout.Set(text, Style, new(1000, 100));
        var order = Enumerable.Range(0, text.Length).OrderBy(i => _layout.Character(i).Min.X).ThenBy(i => i);
        Assert.Equal(fromTheLeft, string.Concat(order));
    }

    [Theory]
    [InlineData("車を40台", 2)]
    [InlineData("只要10分钟", 2)]
    [InlineData("他说了“好”吗", 3)]
    public void Where_no_blanks_are_written_a_number_stays_with_what_it_counts_and_a_quotation_mark_with_what_it_holds(string text, int number)
    {
        _layout.Set(text, Style with { Size = 100, Wrap = true }, new(330, 1000));
        Assert.Equal([0, 1, 1], new[] { number - 1, number, number + 2 }.Select(i => _layout.Character(i).Line));
    }

    /// <summary>In Hindi, letters join, and one vowel is written before the letters that it is spoken after.</summary>
    [Theory]
    [InlineData("en", "Łódź çığ ñandú", "0123")]
    [InlineData("uk", "їжачок", "012345")]
    [InlineData("ja", "満タンだ", "0123")]
    [InlineData("zh-CN", "加满油", "012")]
    [InlineData("ko", "기름을", "012")]
    [InlineData("hi", "किताब", "00224")]
    [InlineData("hi", "क्षमा", "033")]
    public void All_scripts_are_written_with_their_own_letters(string language, string text, string letters)
    {
        var word = text.Split(' ')[0];
        var face = Font.Black.FaceFor(char.ConvertToUtf32(word, 0));
        var glyphs = face.Shape(word, rightToLeft: false).Glyphs;
        Assert.Equal(letters, string.Concat(glyphs.Select(glyph => glyph.Character)));
        foreach (var letter in text.Where(letter => letter != ' '))
            Assert.True(Font.Black.FaceFor(letter).Has(letter), $"{language} has no {letter}");
        Assert.DoesNotContain(glyphs, glyph => glyph.Id == 0);
    }
}
