using System.Numerics;

namespace Game;

/// <summary>Tells the player something, and may ask for an answer. Open it, then say with <see cref="Apply"/> what it is about.</summary>
public sealed partial class AlertPopup : Window
{
    Popup _popup;
    Image _icon;
    Label _firstText, _secondText;
    KitButton _okButton, _secondButton;
    Action? _onClose, _onOk, _onSecond;

    /// <param name="onOk">Called when the player presses OK. Null: the button closes the popup.</param>
    public void Apply(AlertPopupData data, Action? onClose = null, Action? onOk = null, Action? onSecond = null)
    {
        (_onClose, _onOk, _onSecond) = (onClose, onOk ?? CloseClicked, onSecond);
        _popup.Title.SetText(data.MainText);
        Show(_firstText, data.FirstText);
        Show(_secondText, data.SecondText);
        _icon.Node.Parent!.ActiveSelf = data.Icon is not null;
        _icon.Sprite = data.Icon;
        _okButton.Node.ActiveSelf = data.ShowOk;
        _okButton.Text = data.OkTextKey ?? "ok";
        _secondButton.Node.ActiveSelf = data.ShowSecond;
        _secondButton.Text = data.SecondTextKey ?? "";
        ShowCloseButton(data.ShowClose);
    }

    protected override void OnAwakeInner()
    {
        _popup.Motion = new AppearMotion();
        _okButton.Clicked += () => _onOk?.Invoke();
        _secondButton.Clicked += () => _onSecond?.Invoke();
    }

    protected override void CloseClicked()
    {
        _onClose?.Invoke();
        CloseByFade();
    }

    /// <summary>The close button appears a little later, so that the player first sees what the popup is about.</summary>
    void ShowCloseButton(bool isShown)
    {
        var button = _popup.CloseButton;
        button.Transform.KillTweens();
        button.Node.ActiveSelf = isShown;
        _ = button.ScaleTo(1, .35f).From(Vector3.Zero).Ease(Ease.OutBack).Delay(.5).Unscaled();
    }

    static void Show(Label label, string? text)
    {
        label.Node.ActiveSelf = !string.IsNullOrEmpty(text);
        label.SetText(text ?? "");
    }
}

/// <summary>What an alert says. Texts are keys, or stand as they are.</summary>
public sealed record AlertPopupData(
    string MainText, string? FirstText = null, string? SecondText = null, Sprite? Icon = null,
    bool ShowOk = true, bool ShowClose = true, bool ShowSecond = false, string? OkTextKey = null, string? SecondTextKey = null);
