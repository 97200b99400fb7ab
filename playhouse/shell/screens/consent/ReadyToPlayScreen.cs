namespace Playhouse.Shell;

/// <summary>
/// Greets parents on the first start, and stays until they accept. It shows itself and its two pages without a controller, and
/// comes before one, so that the back key reaches an open page first.
/// </summary>
[HookOrder(-10)]
public sealed partial class ReadyToPlayScreen : BaseScreen
{
    internal const string AcceptedKey = "ReadyToPlayPopup";

    internal Button _privacyPolicyButton = null!;
    internal Button _termsOfUseButton = null!;
    internal Button _acceptButton = null!;
    internal PrivacyPolicyScreen _privacyPolicyScreen = null!;
    internal TermsScreen _termsOfUseDialog = null!;
    internal readonly SceneEvent _accepted = new();

    private InternetChecker _internetChecker = null!;

    /// <summary>Whether a parent has accepted, in this run or an earlier one.</summary>
    public static bool IsAccepted => NumberStore.Has(AcceptedKey);

    private bool IsAsking => this.Alive() != null && IsOpen;

    private BaseScreen? OpenPage =>
        _privacyPolicyScreen.IsOpen ? _privacyPolicyScreen : _termsOfUseDialog.IsOpen ? _termsOfUseDialog : null;

    protected override void OnAwakened()
    {
        _internetChecker = new InternetChecker();
        _privacyPolicyButton.Clicked.Add(() => OpenUrlAsync(AppSettings.PrivacyPolicy, _privacyPolicyScreen).Forget());
        _termsOfUseButton.Clicked.Add(() => OpenUrlAsync(AppSettings.TermsOfUse, _termsOfUseDialog).Forget());
        _acceptButton.Clicked.Add(HandleAcceptButton);
    }

    protected override void OnStart()
    {
        _privacyPolicyScreen.Hide();
        _termsOfUseDialog.Hide();
        if (IsAccepted)
            SceneObject.Active = false;
        else
            Show();
    }

    protected override void OnFrame()
    {
        // A controller's screens lie above the page, and go first.
        if (OpenPage != null && UIController.Instance is not { HasActiveScreens: true } && Touches.TakeBack())
            ClosePage();
    }

    /// <param name="ownPage">Shown when the address doesn't open. The address can't tell which it is: both may be empty.</param>
    public async Task OpenUrlAsync(string url, BaseScreen ownPage)
    {
        if (await TryOpenUrlAsync(url) || !IsAsking || OpenPage != null)
            return;
        ownPage.SceneObject.Active = true;
        ownPage.Transform.MoveToFront();
        ownPage.Show();
    }

    /// <summary>False without an address, the internet or a browser, and when the popup has gone meanwhile.</summary>
    public async Task<bool> TryOpenUrlAsync(string url) =>
        url != "" && (!LinkScreen.CanProbe || await _internetChecker.CheckConnectionAsync()) && IsAsking && Links.Open(url);

    public void ClosePage() => OpenPage?.Hide();

    private void HandleAcceptButton()
    {
        Hide();
        NumberStore.Set(AcceptedKey, 1);
        Signals.Get<TermsAcceptedSignal>().Dispatch();
        _accepted.Raise();
    }
}
