using System.Numerics;

namespace Engine.Tests;

public sealed class TextTagTests
{
    static readonly TextStyle Style = new() { Size = 50, Align = TextAlign.Left };

    [Theory]
    [InlineData("<b>Hi</b> <size=81%>you</size>", "Hi you", 6)]
    [InlineData("<sprite index=0> 5 <sprite name=\"gem\">", " 5 ", 3)]
    [InlineData("a <3 b <i>c</i> <size=big>", "a <3 b <i>c</i> <size=big>", 26)]
    [InlineData("199\\u20BD\\n<uppercase>ok</uppercase>", "199₽\nOK", 7)]
    [InlineData("C:\\temp", "C:\temp", 6)]
    public void Tags_vanish_and_everything_else_stays(string text, string shown, int characters)
    {
        var layout = Set(text);
        Assert.Equal((shown, characters), (layout.PlainText, layout.CharacterCount));
    }

    [Fact]
    public void A_players_name_shows_its_brackets() =>
        Assert.Equal("<b>\\u20BD</b>", Set("<b>\\u20BD</b>", Style with { Plain = true }).PlainText);

    [Fact]
    public void A_closing_tag_ends_the_latest_of_its_kind_even_where_tags_cross()
    {
        var red = Color.Hex(0xff0000);
        var layout = Set("<color=red>a<size=200%>b<color=#0000FF80>x</size>x</color>e</color>f");
        var colors = layout.Quads(new(), 1).ToArray().Select(quad => quad.Top);
        Color[] expected = [red, red, Color.Hex(0x0000ff, 128 / 255f), Color.Hex(0x0000ff, 128 / 255f), red, Color.White];
        Assert.Equal(expected, colors);
        Assert.Equal(Height(2), 2 * Height(3), .01f);

        float Height(int character) => layout.Character(character).Max.Y - layout.Character(character).Min.Y;
    }

    [Theory]
    [InlineData("a<space=30>b", 30, 0)]
    [InlineData("a<space=1em>b", 50, 0)]
    [InlineData("a<cspace=8>bb</cspace>", 16, 0)]
    [InlineData("a<voffset=0.4em>b</voffset>", 0, -20)]
    [InlineData("a<size=200%><voffset=-0.1em></size>b", 0, 10)]
    public void Measures_are_units_or_shares_of_the_size(string text, float wider, float lower)
    {
        var plain = Set(text.Contains("bb") ? "abb" : "ab");
        var layout = Set(text);
        Assert.Equal(plain.PreferredWidth + wider, layout.PreferredWidth, .01f);
        Assert.Equal(plain.Character(1).Max.Y + lower, layout.Character(1).Max.Y, .01f);
    }

    [Fact]
    public void Each_line_has_the_height_its_tag_gives()
    {
        var (wide, narrow) = (Distance("a\na"), Distance("a\n<line-height=50%>a"));
        Assert.Equal(wide / 2, narrow, .01f);

        static float Distance(string text)
        {
            var layout = Set(text);
            return layout.Character(2).Max.Y - layout.Character(0).Max.Y;
        }
    }

    static TextLayout Set(string text, TextStyle? style = null)
    {
        var layout = new TextLayout();
        layout.Set(text, style ?? Style, new Vector2(1000, 200));
        return layout;
    }
}
