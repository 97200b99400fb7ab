/*
 * Gives the popups of the shelves one place to be reached from. OnWake puts the component into a
 * slot that the static instance reads, and callers such as DownloadPopup go through it to the
 * popup they need and call Show on that themselves. Only the quit question gets its texts and its
 * action here.
 */
namespace Playhouse.Shell;

/// <summary>The popups that a scene with books has.</summary>
public sealed class GameWindow : Component
{
    private static readonly PerRun<GameWindow?> _instance = new();

    internal BookParentGateNumbers? numericParentGate;
    internal WindowAlert alertInfo = null!;
    internal WindowAlert alertQuestion = null!;
    internal WindowAlert quiteQwestion = null!;
    internal WindowAlert noConnectionAlert = null!;
    internal WindowAlert availableNetwork = null!;
    internal DownloadPopup _download = null!;

    /// <summary>Null where there are no shelves.</summary>
    public static GameWindow? instance => _instance.Value.Alive();

    public BookParentGateNumbers? ParentGate => numericParentGate;

    public WindowAlert QuitApp => quiteQwestion;

    public WindowAlert InfoAlert => alertInfo;

    public WindowAlert QuestionAlert => alertQuestion;

    public WindowAlert NoConnection => noConnectionAlert;

    public WindowAlert NoNetwork => availableNetwork;

    public DownloadPopup Download => _download;

    /// <summary>
    /// Nothing empties this slot on destruction, so read it through instance, whose Alive check
    /// covers a window that is gone.
    /// </summary>
    protected override void OnWake() => _instance.Value = this;

    /// <summary>Asks whether to leave the app.</summary>
    public void ShowQuit() => quiteQwestion.Show(
        Languages.Text("alert_btn_yes"), Languages.Text("alert_btn_cancel"), Languages.Text("are_you_sure_to_exit"),
        actionOk: ThisDevice.Quit, actionCancel: null, onComplete: null);
}
