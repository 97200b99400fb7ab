namespace Playhouse.Shell;

/// <summary>A question before leaving that binds its own button.</summary>
public sealed class AreYouSureYouWantToExit : BaseScreen
{
    internal Button _confirmButton = null!;
    internal Button[] _buttons = [];

    protected override void OnAwakened() => _confirmButton.Clicked.Add(ThisDevice.Quit);

    protected override void OnShow()
    {
        foreach (var button in _buttons)
            button.Interactable = true;
    }
}
