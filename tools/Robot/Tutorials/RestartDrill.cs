using Game;
using R3;

namespace Robot;

/// <summary>
/// Plays the first level's tutorials once, and notes every state in which the save is meanwhile, at least one before each tap.
/// Then the game is started anew from each of them, as if it had been killed there.
/// </summary>
public static class RestartDrill
{
    /// <summary>Minutes within which a player earns his first money after a restart, wherever he has left.</summary>
    const double MinutesToEarn = 1;

    /// <summary>Seconds after which the game saves what was earned, and a frame.</summary>
    const double MoneyInterval = 1.05;

    /// <param name="minutes">Minutes of play after the opening.</param>
    /// <returns>One for each restart, as it is made.</returns>
    public static IEnumerable<Restart> Run(double minutes) => Record(minutes).Select(step => new Restart(step.Name, Resume(step)));

    static List<Step> Record(double minutes)
    {
        var (disk, steps, tapped) = (new CrashingDisk(), new List<Step>(), "the start");
        using var game = new GameHost(disk, seed: 1, isWatched: false, withTutorials: true);
        game.EnterLevel();
        var pupil = new Pupil(game);
        var school = new Schooling(game, pupil);
        var takings = new List<(double At, double Money)>();
        using var serving = game.Level!.Get<StationProcessor>().IncomeGranted.Subscribe(served => takings.Add((game.Runtime.Clock.Time, served.Station.Income.GetValue())));
        using var noting = Observable.FromEvent(on => disk.Saved += on, off => disk.Saved -= off).Subscribe(_ => Note());
        pupil.Tapping += name =>
        {
            PrefsManager.ForceSave();
            tapped = name;
        };
        school.Dismissed += () => steps.FindAll(step => step.Most is null).ForEach(step => step.Most = Belongings.Of(game));
        school.Play(minutes);
        return steps.FindAll(step => step.Most is not null);

        void Note()
        {
            if (game.Level!.Get<BaseTutorialService>().Tutorials.OfType<QueuedTutorial>().FirstOrDefault(tutorial => tutorial.IsDue) is { } due)
                steps.Add(new($"{due.GetType().Name} after {tapped}", disk.States[^1], Belongings.Of(game),
                    takings.Where(taken => taken.At > game.Runtime.Clock.Time - MoneyInterval).Sum(taken => taken.Money)));
            disk.States.Clear();
        }
    }

    static List<string> Resume(Step step)
    {
        using var game = new GameHost(new CrashingDisk(step.Save), seed: 2, isWatched: false, withTutorials: true);
        game.EnterLevel();
        using var watchman = new Watchman(game);
        var (pupil, problems) = (new Pupil(game), new List<string>());
        var found = Belongings.Of(game);
        if (found.Money > step.Had.Money + .01 || found.Money < step.Had.Money - step.Unsaved - .01)
            problems.Add($"${step.Had.Money} have become ${found.Money}");
        try
        {
            pupil.Attend();
            found = Belongings.Of(game);
            if (!step.Had.IsWithin(found) || !found.IsWithin(step.Most!))
                problems.Add($"he has {found}; he had {step.Had}, and was to get {step.Most}");
            var served = false;
            using var counting = game.Level!.Get<SStationIncome>().Collected.Subscribe(_ => served = true);
            for (var school = new Schooling(game, pupil); !served && school.Minutes < MinutesToEarn;)
                school.Play(.05);
            if (!served)
                problems.Add("he earns nothing");
            if (game.Level!.Get<MCamera>().CameraMover.Locked || game.Runtime.Ui.Admits is not null)
                problems.Add("his hands are still tied");
        }
        catch (TimeoutException stuck)
        {
            problems.Add(stuck.Message);
        }
        return [.. problems, .. watchman.Problems];
    }

    /// <param name="Unsaved">Money that was earned and not saved yet, and so may be lost.</param>
    sealed record Step(string Name, IReadOnlyDictionary<string, object> Save, Belongings Had, double Unsaved)
    {
        /// <summary>What the player had at the end of the lesson without a restart.</summary>
        public Belongings? Most { get; set; }
    }

    /// <param name="Money">The player's money, including what lies on the roofs of cars, and what is still flying.</param>
    /// <param name="Cards">The player's cards, including those that upgrades have used up.</param>
    internal sealed record Belongings(double Money, int Gems, int Cards, int Quests)
    {
        public static Belongings Of(GameHost game)
        {
            var (level, curve) = (game.Level!.Get<MLevelStats>(), game.Level!.Get<IManagerLevelCurve>());
            return new(
                (level.Stats.Money.CurrentValue + level.Stats.UncollectedMoney).GetValue() + PrefsManager.GetDouble(level.GetMoneyCashKey()),
                game.Level!.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount,
                game.Level!.Get<MManagersInventory>().Cards.Sum(card =>
                    1 + card.Duplicates + Enumerable.Range(1, card.Level).Sum(reached => curve.GetCardsToManagerUpgrade(reached, card.Config.Rarity))),
                game.Level!.Get<MLevelQuest>().Quests.Count(quest => quest.WasRewardGot));
        }

        public bool IsWithin(Belongings most) => Gems <= most.Gems && Cards <= most.Cards && Quests <= most.Quests;
    }
}

/// <summary>What came of one restart.</summary>
public sealed record Restart(string Step, IReadOnlyList<string> Problems);
