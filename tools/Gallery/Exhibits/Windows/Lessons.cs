namespace Gallery;

/// <summary>Where lessons point in the windows of every visit: neither arrow nor bubble may cover what they are about.</summary>
sealed class Lessons : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of("lesson-assign", level =>
        {
            var crew = Open(level, StationType.CarWash);
            Lead(level, crew, () => crew.Cards.ElementAtOrDefault(1)?.AssignButton.Node, "tut_mgr_intro_2");
        });
        yield return Of("lesson-auto-collect", level =>
        {
            var crew = Open(level, StationType.CarWash);
            Explain(level, crew, crew.AutomatisationBlockRect.Node, "tut_mgr_intro_8");
        });
        yield return Of("lesson-profit", level =>
        {
            var crew = Open(level, StationType.GasStation);
            Explain(level, crew, crew.ProfitRect.Node, "HeroManagerDialogue5");
        });
        yield return Of("lesson-upgrades", level =>
        {
            level.Get<MLevelStats>().Stats.SetMoney(new(1e3));
            level.Get<ICurrentLevel>().Level.BuildingOf(StationType.GasStation).Unlock();
            var (list, upgrades) = (level.Get<MUI>().ShowWindowByFade<LevelUpgradeScreen>(), level.Get<MLevelUpgrades>());
            Lead(level, list, () => upgrades.UncompletedUpgrades.Where(upgrades.CanBuy).Select(list.ButtonOf).FirstOrDefault()?.Node);
        });
    }

    static LevelExhibit Of(string name, Action<Scope> open) => new("lessons", name, open);

    static ManagersAssignScreen Open(Scope level, StationType station)
    {
        Crew.Gather(level);
        var crew = level.Get<MUI>().ShowModeledWindowByFade<ManagersAssignScreen, StationId>(station);
        level.Get<Runtime>().Play(.5);
        return crew;
    }

    static void Lead(Scope level, Window window, Func<Node?> find, string? hint = null) =>
        level.Get<BaseTutorialService>().BeginRun().Guide(window.GetType()).Lead(find, () => false, hint).Detach();

    static void Explain(Scope level, Window window, Node part, string hint) =>
        level.Get<BaseTutorialService>().BeginRun().Guide(window.GetType()).Explain(part, hint).Detach();
}
