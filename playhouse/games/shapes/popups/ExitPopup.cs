namespace Playhouse.Games.Shapes;

/// <summary>Asks whether the app is to close.</summary>
public sealed class ExitPopup : PopupForm
{
    public const string TypeName = "Exit";

    protected override void OnActivate()
    {
        base.OnActivate();
        InvalidateState();
    }

    public void Quit() => ThisDevice.Quit();
}
