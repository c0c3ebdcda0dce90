using Engine;
using Events;
using Game;
using LiveOps;
using Save = System.Collections.Generic.IReadOnlyDictionary<string, object>;

namespace Robot;

/// <summary>
/// <c>games [--steps 3]</c>: plays each mini-game as a sensible player would, and notes every state in which the save is meanwhile. A game that
/// is killed there must go on with all of a step or with nothing: never with the price and no prize.
/// </summary>
public static class GameDrill
{
    const int Level = 6, Fortune = 1000, Patience = 600;

    /// <summary>Seconds in which a page opens, somebody walks through it, and all that flies lands.</summary>
    const double Landing = 8;

    public static int Report(string[] args)
    {
        var faults = 0;
        foreach (var (game, steps, found) in Run(args.Option("--steps", 3)))
        {
            Console.WriteLine($"{game}: {steps} steps, {found.Count} faults");
            foreach (var fault in found)
                Console.Error.WriteLine("  " + fault);
            faults += found.Count;
        }
        return faults == 0 ? 0 : 1;
    }

    /// <returns>How many steps each game let the player take, and what was wrong with them.</returns>
    public static IReadOnlyList<(string Game, int Steps, IReadOnlyList<string> Faults)> Run(int steps) =>
        [.. Record(steps).Select(game => (game.Event.ExternalId, game.Steps.Count, (IReadOnlyList<string>)[.. game.Steps.SelectMany(step => Judge(step, KeysOf(game.Event)))]))];

    static IEnumerable<string> Judge(IReadOnlyList<Save> states, IReadOnlyList<string> keys)
    {
        var (nothing, all) = (Resume(states[0], keys), Resume(states[^1], keys));
        if (nothing == all)
            return ["a step changes nothing"];
        return from state in states.Skip(1).SkipLast(1)
               let found = Resume(state, keys)
               where found != nothing && found != all
               select $"he has {found}\n    and not {nothing}\n    nor {all}";
    }

    /// <summary>Starts the game with a save, and says what the player has then.</summary>
    static string Resume(Save save, IReadOnlyList<string> keys)
    {
        var disk = new CrashingDisk(save);
        using var game = new GameHost(disk, seed: 1, modules: GameModules.In(), isWatched: false);
        game.EnterLevel();
        game.Play(1);
        PrefsManager.ForceSave();
        var stats = game.Level!.Get<GameStats>();
        return string.Join(", ", CurrencyStatsData.AllCurrencyStats.Keys.Select(currency => $"{currency} {stats.Get(currency).CurrentAmount}")
            .Concat(keys.Select(key => $"{key} {disk.States[^1].GetValueOrDefault(key)}")));
    }

    /// <summary>The saved keys of an event, except for quests that count minutes, which change by themselves.</summary>
    static IReadOnlyList<string> KeysOf(EventDefinition live) =>
        [.. live.Data is { } data ? PrefKeys.MarkedWith(data.GetType()).Except([PrefKeys.SpaceInvadersEventAllQuestKey]) : []];

    static List<(EventDefinition Event, List<IReadOnlyList<Save>> Steps)> Record(int steps)
    {
        using var chronicle = new Chronicle();
        // The save of a player who knows his managers: the game's page would wait behind them.
        var disk = new CrashingDisk(new Dictionary<string, object> { [PrefKeys.LevelNumber] = Level, [PrefKeys.NewCardsShownLevel] = Level });
        using var game = new GameHost(disk, chronicle.Time, seed: 1, modules: [.. GameModules.In(), .. chronicle.Modules], isWatched: false);
        game.EnterLevel();
        // The first festival would be locked.
        PrefsManager.SetBool("BarbecueFirstEventTutorialEnded", true);
        var played = new List<(EventDefinition, List<IReadOnlyList<Save>>)>();
        foreach (var next in game.Level!.All<IMiniGame>())
        {
            Begin(game, next.Event);
            foreach (var currency in CurrencyStatsData.AllCurrencyStats.Keys)
                game.Level!.Get<GameStats>().Get(currency).SetAtLeast(Fortune);
            next.EnterAsync().Detach();
            // The page only opens once its models are built in the background.
            for (var second = 0; second < Patience && !game.Level!.Get<MUI>().OpenedWindows.OfType<GamePage>().Any(); second++)
            {
                // The event before it has just ended, and says so in a window.
                game.Level!.Get<MUI>().OpenedWindows.OfType<ClosingPopup>().FirstOrDefault()?.CloseByFade();
                game.Play(1);
            }
            game.Play(Landing);
            var taken = new List<IReadOnlyList<Save>>();
            while (taken.Count < steps && Take(disk, game, next) is { } step)
                taken.Add(step);
            played.Add((next.Event.Definition, taken));
            game.Level!.Get<MUI>().OpenedWindows.OfType<GamePage>().FirstOrDefault()?.Close();
        }
        return played;
    }

    /// <summary>Begins an event as the backend's debug menu does.</summary>
    internal static void Begin(GameHost game, LiveEvent live)
    {
        var isAsked = false;
        for (var second = 0; live.State.CurrentValue != CalendarEventState.Active; second++)
        {
            if (second > Patience)
                throw new TimeoutException($"{live.Definition.ExternalId} doesn't begin");
            if (!isAsked && game.Root!.Get<LiveOpsService>().Provider is { } client && client.Login.GetSocialId(LoginType.Device) is not null)
            {
                isAsked = true;
                client.Event.BeginAsync(live.Definition.ExternalId).Detach();
            }
            game.Runtime.Step(1);
        }
    }

    /// <summary>Takes one step of a game. Everything is saved in every frame in which anything changes, as each could be the last.</summary>
    static IReadOnlyList<Save>? Take(CrashingDisk disk, GameHost game, IMiniGame played)
    {
        PrefsManager.ForceSave();
        disk.States.RemoveRange(0, disk.States.Count - 1);
        using var saving = game.Runtime.Loop.On(Phase.EndOfFrame, () =>
        {
            if (disk.HasChanges)
                PrefsManager.ForceSave();
        }, nameof(GameDrill));
        var step = played.StepAsync(default);
        game.Play(Landing);
        // A deck of cards ends with a page of its prizes.
        if (game.Level!.Get<MUI>().OpenedWindows.OfType<RewardsScreen>().FirstOrDefault() is { } prizes)
        {
            prizes.CloseByFade();
            game.Play(Landing);
        }
        PrefsManager.ForceSave();
        return step is { IsCompletedSuccessfully: true, Result: true } ? [.. disk.States] : null;
    }
}
