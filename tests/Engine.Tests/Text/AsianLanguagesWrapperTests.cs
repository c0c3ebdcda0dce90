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
    [InlineData("你好，世界！", "你|好，|世界！")]
    [InlineData("（）你（", "（）|你（")]
    [InlineData("（你）GAS 24", "（你）|GAS| |24")]
    [InlineData("点亚历克斯的。", "点|亚历克斯的。")]
    [InlineData("咱们在克兰加油，去加利福尼亚", "咱们|在|克兰|加|油，|去|加利福尼亚")]
    [InlineData("点“下一关”，看《我卖早了》吧。", "点|“下一关”，|看|《我卖早了》吧。")]
    [InlineData("“砸充电桩。带帽子。”又来", "“砸充电桩。|带帽子。”|又来")]
    [InlineData("每只跑过83英里", "每|只|跑|过|83英里")]
    public void Chinese_lines_keep_names_quotes_and_punctuation_and_never_end_alone(string text, string pieces) =>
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
