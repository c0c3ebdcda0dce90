namespace Game.Tests;

public sealed class MailScreenTests
{
    [Fact]
    public void A_letter_opens_at_a_tap_and_each_further_tap_completes_one_text()
    {
        using var stage = new UiStage();
        var screen = stage.Ui.ShowModeledWindow<MailScreen, Letter>(new(new('a', 200), new('b', 100)));
        var (opened, read) = (screen.OnMailOpenedAsync(default), screen.OnCloseClickedAsync(default));
        var texts = screen.Node.All<Label>().Take(2).ToArray();
        TapAfter(.2);
        Assert.False(opened.IsCompleted);
        TapAfter(1);
        Assert.True(opened.IsCompleted);

        stage.Game.Play(2);
        Assert.InRange(texts[0].ShownCharacters, 45, 55);
        TapAfter(0);
        stage.Game.Play(.5);
        Assert.True(texts[0].ShownCharacters >= 200);
        Assert.InRange(texts[1].ShownCharacters, 20, 30);
        TapAfter(0);
        TapAfter(1);
        Assert.False(read.IsCompleted);
        TapAfter(1.5);
        Assert.True(read.IsCompleted);

        void TapAfter(double seconds)
        {
            stage.Game.Play(seconds);
            stage.Tap(screen.Node);
        }
    }
}
