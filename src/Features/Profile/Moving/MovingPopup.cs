using LiveOps;

namespace Features;

/// <summary>The player packs his game up for another machine, or unpacks one here. Before this machine's game gives way, he is asked.</summary>
public sealed partial class MovingPopup : Window
{
    OtherMachines _machines;
    TipController _tips;
    MUI _ui;
    RestorableUserDto? _found;

    public override string WindowType => "ApplyUserProfilePopup";
    public override bool Temporary => true;

    void Construct(OtherMachines machines, TipController tips, MUI ui) => (_machines, _tips, _ui) = (machines, tips, ui);

    protected override void OnAwakeInner()
    {
        _pack.Clicked += () => Run(_pack, Pack);
        _find.Clicked += () => Run(_find, Find);
        _moveIn.Clicked += () => Run(_moveIn, MoveIn);
        _stay.Clicked += () => Offer(null);
        _code.Entered += _ => _find.Click();
        _spareKey.Clicked += () => _ui.ShowWindowByFade<SpareKeyPopup>();
        _leave.Clicked += () => _ui.ShowWindowByFade<LeavingPopup>();
        _kept.Text = _machines.LastKept is { } time ? "moving_kept".Localized(time.MomentText(Runtime.Current.Clock.Now)) : "moving_unkept".Localized();
        _whence.ActiveSelf = false;
        Offer(null);
    }

    async Task Pack()
    {
        if (await _ui.Ask(_machines.PackAsync(), code => code is null, OpenToken) is not { } code)
            return;
        _label.Text = Runtime.Current.Host.Clipboard = code;
        _tips.ShowTip("moving_copied", _pack.Rect);
    }

    async Task Find()
    {
        if (await _ui.Ask(_machines.FindAsync(_code.Text), _ => false, OpenToken) is { } game)
            Offer(game);
        else if (this.Exists())
        {
            // Above the button, it would hide what he has typed.
            _tips.ShowTip("moving_no_game", _find.Rect, TipDirection.Down);
            _code.IsFocused = true;
        }
    }

    Task MoveIn() => _ui.Ask(_machines.MoveInAsync(_found!), hasMoved => !hasMoved, OpenToken);

    /// <summary>Switches the button off until the work is done.</summary>
    void Run(KitButton button, Func<Task> work)
    {
        Work().Detach();

        async Task Work()
        {
            button.Interactable = false;
            try
            {
                await work();
            }
            finally
            {
                if (this.Exists())
                    button.Interactable = true;
            }
        }
    }
}
