namespace Gallery;

/// <summary>What leads the player's eye.</summary>
sealed class Tutorials : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<FadeScreen>((screen, level) =>
        {
            var (ui, pool) = (level.Get<MUI>(), level.Get<MPool>());
            var spot = new Node("spot");
            spot.Transform.Position = new(-10.5f, 2, -1);
            level.Get<Scene>().Add(spot);
            screen.SetTarget(FadeMask.Circle(spot.Transform));
            screen.OpenByFade();
            pool.Get(UIArrow.Template, screen.TopPoint).SetFollowTarget(spot.Transform, new(170, 190));

            var button = new Kit().RoundEventButton(Icon.Trophy, new(0xB98AFF, 0x6E42D8), "09:32").At(Corner.Right, -60, 150);
            ui.Overlay.Add(button);
            pool.Get(SpammedTip.Template, ui.Overlay).Show("Opens at level 3", button.Rect, TipDirection.Down);
        });
        yield return WindowExhibit.Of<CinematicEffectWindow>((cinema, level) =>
        {
            level.Get<BaseTutorialService>().BeginRun().HideGameScreen(immediate: true);
            cinema.OpenByFade();
            cinema.ShowCautionImage(level.Linker.Token).Detach();
        });
        yield return WindowExhibit.Of<CinematicEffectWindow>((cinema, level) =>
        {
            cinema.OpenByFade();
            cinema.ShowFader("Three flat tires later", 3, level.Linker.Token).Detach();
            Runtime.Current.Play(1.5);
        }, "CinematicEffectWindow-card");
        yield return WindowExhibit.Of<FadeScreen>((_, level) =>
        {
            var lot = level.Get<ICurrentLevel>().Level.BuildingOf(StationType.GasStation);
            level.Get<BaseTutorialService>().BeginRun().Guide().Lead(() => lot.UI.Button?.Node, () => lot.Building.IsOpen, "hint_build").Detach();
        }, "FadeScreen-hint");
        yield return WindowExhibit.Of<SkipTutorialWindow>((skip, level) =>
        {
            PrefsManager.SetInt(PrefKeys.LastFinishedStateIndex, 1);
            var run = level.Get<BaseTutorialService>().BeginRun();
            run.HideGameScreen(immediate: true);
            skip.OpenByFade();
            run.ShowCinemaBars();
        });
    }
}
