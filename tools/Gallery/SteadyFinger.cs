using System.Numerics;

namespace Gallery;

/// <summary>Taps on and on in one place, through whatever window comes there, and finds gems that were spent without being asked.</summary>
static class SteadyFinger
{
    const int Gems = 20_000;

    /// <summary>Seconds between two taps, for players who read and for those who don't.</summary>
    public static readonly double[] Paces = [.5, .125];

    /// <summary>Tries each place of a window that can be tapped.</summary>
    /// <param name="onlyPrices">Tries only places where gems are paid, to see what comes after that.</param>
    public static IEnumerable<string> Play(WindowExhibit window, double seconds, bool onlyPrices)
    {
        for (var (place, count) = (0, 1); place < count; place++)
            foreach (var pace in Paces)
            {
                using var game = new GameHost(new MemoryStore(), seed: 1, isWatched: false);
                game.EnterLevel();
                if (window.Event is { } id)
                    Showroom.GoToEvent(game, id);
                game.Root!.Get<GameStats>().Get(RewardId.CurrencyGem).SetAtLeast(Gems);
                game.Play(.5);
                window.Open(game.Level!);
                game.Play(3);
                var places = FindPlaces(game, onlyPrices);
                count = places.Length;
                if (place < count && FindUnasked(game, places[place], pace, seconds) is { } unasked)
                    yield return $"{window.Name}, a tap every {pace} s: {unasked}";
            }
    }

    static Vector2[] FindPlaces(GameHost game, bool onlyPrices) =>
    [
        .. from button in game.Level!.Get<MUI>().Canvas.Node.All<Button>(includeInactive: false)
           where !onlyPrices || button is KitButton { Gems: not null }
           let place = Hand.PlaceOf(button.Rect)
           where place == Vector2.Clamp(place, Vector2.Zero, game.Runtime.Screen.Size) && Under(game, place) == button
           select place,
    ];

    static Button? Under(GameHost game, Vector2 place) => game.Runtime.Ui.TopmostAt(place)?.Node.GetInParents<Button>();

    /// <summary>The player may buy again and again what he first tapped. Anything else that is bought on the way was never asked for.</summary>
    static string? FindUnasked(GameHost game, Vector2 place, double pace, double seconds)
    {
        var hand = new Hand();
        game.Runtime.Input.Source = hand;
        var (first, hasChanged) = (Under(game, place), false);
        for (var end = game.Runtime.Clock.UnscaledTime + seconds; game.Runtime.Clock.UnscaledTime < end;)
        {
            game.EnterLevel();
            var (met, before) = (Under(game, place), Balance());
            hasChanged |= met != first;
            hand.Press(place);
            game.Runtime.Step();
            hand.Release();
            game.Runtime.Step();
            game.Play(pace - 2 / 60d);
            if (hasChanged && Balance() is var left && left < before)
                return $"{before - left} gems at {met} in {string.Join(", ", game.Level!.Get<MUI>().OpenedWindows.Select(open => open.GetType().Name))}";
        }
        return null;

        int Balance() => game.Root!.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
    }
}
