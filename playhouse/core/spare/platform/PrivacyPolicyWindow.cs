namespace Playhouse.Core;

/// <summary>Asks for consent to the terms and the privacy policy on every start, until it was given once.</summary>
public sealed class PrivacyPolicyWindow : Component
{
    private const string AcceptedKey = "is_accepted_privacy_policy";

    internal LayoutRect _content = null!;
    internal UiGroup _fade = null!;
    internal SceneObject _privacyPopup = null!;
    internal SceneObject _termOfUseView = null!;
    internal SceneObject _privacyPolicyView = null!;
    internal float _durationTween = 0.25f;

    private Tween? _fadeTween;
    private Tween? _scaleTween;

    public static bool IsAcceptedPrivacyPolicy
    {
        get => Prefs.Get(AcceptedKey, false);
        private set => Prefs.Set(AcceptedKey, value);
    }

    protected override void OnStart()
    {
        if (!IsAcceptedPrivacyPolicy)
            ShowWindow();
    }

    public void ShowWindow()
    {
        _privacyPopup.Active = true;
        ToggleWindow(true);
    }

    public void HideWindow() => ToggleWindow(false, () => _privacyPopup.Active = false);

    /// <param name="onComplete">Isn't called when the window is toggled again before it is done.</param>
    public void ToggleWindow(bool status, Action? onComplete = null)
    {
        _fadeTween?.Kill();
        _scaleTween?.Kill();
        // The game behind it may stand still.
        _fadeTween = _fade.FadeTo(status ? 1 : 0, _durationTween).InRealTime();
        _scaleTween = _content.ScaleTo(status ? Vector3.One : Vector3.Zero, _durationTween).InRealTime().OnDone(onComplete);
    }

    public void ApplyPrivacyPolicy()
    {
        IsAcceptedPrivacyPolicy = true;
        Prefs.Save();
        HideWindow();
    }

    public void OpenTermOfUse() => OpenSubWindow(_termOfUseView, AppSettings.TermsOfUse);

    public void OpenPrivacyOfPolicy() => OpenSubWindow(_privacyPolicyView, AppSettings.PrivacyPolicy);

    /// <summary>Opens the web page, or shows the object where that can't be reached.</summary>
    /// <param name="link">Empty when there is no page.</param>
    public void OpenSubWindow(SceneObject windowObject, string link)
    {
        if (link == "")
        {
            windowObject.Active = true;
            return;
        }
        InternetChecker.Instance?.CheckConnection(isConnected =>
        {
            // Nobody wants to read it any more when the scene has gone meanwhile.
            if (windowObject.Alive() != null && !(isConnected && Links.Open(link)))
                windowObject.Active = true;
        });
    }
}
