using Gallery;

namespace Events;

/// <summary>The machine of each event, at rest and at work.</summary>
sealed class MachineExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        foreach (var place in ILevelEventModule.All.Where(one => one.Machine is not null).Select(one => one.Id))
        {
            yield return WindowExhibit.Of<MachineScreen>((window, level) => Enter(window, level), $"machine-{place}", @event: place);
            yield return new LevelExhibit("machines", $"machine-{place}-plays", level =>
            {
                var window = level.Get<MUI>().GetWindow<MachineScreen>();
                Enter(window, level);
                Tween.After(2.5, () => window.PlayButton.Click());
            }) { Event = place };
        }
        yield return WindowExhibit.Of<MachineRules>(@event: "tanks_playground");
        yield return WindowExhibit.Of<GlobalUpgradeOpenScreen>((window, level) => window.OpenByFade([.. level.Get<MLevelUpgrades>().UncompletedUpgrades.Take(3)]), @event: "tanks_playground");
    }

    static void Enter(MachineScreen window, Scope level)
    {
        var machine = level.Get<MachineDoor>().Machine!;
        machine.Tokens.SetAtLeast(164);
        machine.Choice = machine.Choices[1];
        window.OpenByFade();
    }
}
