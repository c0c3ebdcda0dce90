namespace Engine.Tests;

public sealed class AsianLanguagesWrapperTests
{
    [Theory]
    [InlineData("今日は、晴れ。", "今日は、|晴れ。")]
    [InlineData("あなたのガソリンスタンド：新しい客", "あなたの|ガソリンスタンド：|新しい|客")]
    [InlineData("それ、あの人の「名前」です。", "それ、|あの|人の|「名前」です。")]
    [InlineData("よいお客様の切り株を3本", "よい|お客様の|切り株を|3本")]
    [InlineData("*口笛*名無しです。道を", "*口笛*名無しです。|道を")]
    [InlineData("（<b>今日</b>）晴れ", "（<b>今日</b>）|晴れ")]
    [InlineData("", "")]
    public void Japanese_words_keep_what_belongs_to_them(string text, string pieces) =>
        Assert.Equal(pieces, string.Join('|', AsianLanguagesWrapper.SplitJapanese(text)));

    [Theory]
    [InlineData("你好，世界！", "你|好，|世|界！")]
    [InlineData("（）你（", "（）|你|（")]
    [InlineData("（你）GAS 24", "（你）|GAS| |24")]
    public void Chinese_lines_never_begin_with_punctuation(string text, string pieces) =>
        Assert.Equal(pieces, string.Join('|', AsianLanguagesWrapper.SplitChinese(text)));

    [Fact]
    public void Lines_stay_shorter_than_the_length_and_tags_count_nothing()
    {
        Assert.Equal("今日は、\n晴れ。", AsianLanguagesWrapper.WrapJapanese("今日は、晴れ。", 5));
        Assert.Equal("今日は、晴れ。", AsianLanguagesWrapper.WrapJapanese("今日は、晴れ。", 15));
        Assert.Equal("你好，\n世界！", AsianLanguagesWrapper.WrapChinese("你好，世界！", 4));
        Assert.Equal("<color=#FF0000>你好，</color>\n世界！", AsianLanguagesWrapper.WrapChinese("<color=#FF0000>你好，</color>世界！", 4));
    }
}
