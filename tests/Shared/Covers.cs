namespace Game.Tests;

/// <summary>Taps buttons on screens that cover the whole game, such as error messages.</summary>
static class Covers
{
    /// <summary>Taps with a finger, so that a button behind another cover can't be reached.</summary>
    public static void Tap(this GameHost game, string text)
    {
        var hand = new Hand();
        game.Runtime.Input.Source = hand;
        hand.Tap(game.Runtime.Scenes.Lasting.All<Label>().Single(label => label.Text == text)).Detach();
        game.Play(.1);
    }
}
