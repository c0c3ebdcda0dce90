using R3;
using Robot;

namespace Game.Tests;

public class ModuleTests
{
    [Fact]
    public void The_order_in_which_modules_are_found_changes_nothing()
    {
        Assert.Equal(FirstMinutes(GameModules.In()), FirstMinutes([.. GameModules.In().Reverse()]));

        static List<string> FirstMinutes(IReadOnlyList<IGameModule> modules)
        {
            using var log = new ErrorLog();
            using var game = new GameHost(new MemoryStore(), seed: 1, modules: modules, isWatched: false, withTutorials: true);
            game.EnterLevel();
            var seen = new List<string>();
            game.Level!.Get<MUI>().WindowOpened.Subscribe(window => seen.Add(window.GetType().Name));
            new Pupil(game).Attend();
            return [.. seen, .. log.Errors, $"{game.Level!.Get<MLevelStats>().Stats.Money.CurrentValue}"];
        }
    }

    [Fact]
    public void A_module_is_found_unless_it_has_to_be_told_something()
    {
        Assert.IsType<TankFair>(GameModules.TryMake(typeof(TankFair)));
        Assert.Contains(typeof(BackendModule), GameModules.MissingIn(GameModules.In()));
    }

    [Fact]
    public async Task Modules_name_their_services_before_there_is_a_game() => await Task.Run(() => GameHost.Rehearse(GameModules.In()));

    [Fact]
    public void A_second_answer_to_a_question_for_one_is_named_at_the_start()
    {
        using var game = new GameHost(new MemoryStore(), modules: [.. GameModules.In(), new Collectors()], isWatched: false);
        var failure = Assert.Throws<InvalidOperationException>(game.EnterLevel);
        Assert.Contains("AutoparkTraffic and Racers", failure.ToString());
    }

    sealed class Collectors : IGameModule
    {
        public void Core(ScopeBuilder services) => services.Single<Racers>(typeof(ICarCollection));
    }

    sealed class Racers : ICarCollection
    {
        public CarKind? TryPickCar(StationType station) => null;
        public void OnCarSpawned(TrafficCar car) { }
        public void OnCarLeft(TrafficCar car) { }
    }
}
