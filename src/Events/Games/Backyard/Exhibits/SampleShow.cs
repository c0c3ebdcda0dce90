namespace Events;

/// <summary>A whole visit to the garden in a minute, with made-up results.</summary>
static class SampleShow
{
    public static async Task Play(BackyardScreen window)
    {
        var (garden, token) = (window.Garden, window.Token);
        await garden.MeetAsync(token);
        await garden.BreakGroundAsync(token);
        await Dig(2, 3);
        garden.ReactAsync(BackyardNews.Missed, "on_missed_phrase_0", token).Detach();
        await Wait.UnscaledSeconds(1.2, token);
        await Dig(3, 3);
        await garden.FindAsync(garden.Field.Buried[2], token);
        foreach (var x in new[] { 0, 1, 1 })
            await Dig(x, 2);
        garden.ReactAsync(BackyardNews.Near, "on_missed_phrase_4", token).Detach();
        await Dig(2, 2);
        await Find(0, "on_found_phrase_1");
        foreach (var _ in new[] { 1, 2 })
            await Dig(3, 0);
        await Find(1, "on_found_phrase_2");
        await garden.UncoverAsync(token);
        await garden.UnlockAsync(token);
        await Task.WhenAll(garden.OpenChestAsync(token), garden.ReactAsync(BackyardNews.ChestOpened, "on_found_phrase_0", token));
        window.Next = 2;
        var next = SampleField.Fresh(3);
        await garden.NextFieldAsync(next, Savings.All[2].Chest, SampleField.WantedIn(next), token);

        Task Dig(int x, int y) => garden.DigAsync(new(x, y), token);

        async Task Find(int buried, string phrase)
        {
            var talk = garden.ReactAsync(BackyardNews.Found, phrase, token);
            await garden.FindAsync(garden.Field.Buried[buried], token);
            await talk;
        }
    }
}
