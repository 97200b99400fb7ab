namespace Playhouse.Games.Shapes;

/// <summary>What grown-ups can set, read and do.</summary>
public sealed class SettingsPopup : LinkPopup
{
    public const string TypeName = "Settings";

    /// <summary>A flag for each language, whose name holds the language's English one.</summary>
    internal Sprite[] languagesSprite = [];

    /// <summary>The flag on the button of the languages.</summary>
    internal Image? targetIcon;

    private Config? _config;

    protected override void OnExpose()
    {
        base.OnExpose();
        _config = IoC.Resolve<Config>();
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        _config = null;
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        InvalidateState();
        ChangeIcon();
        Languages.Changed.Add(ChangeIcon);
    }

    protected override void OnDeactivate()
    {
        Languages.Changed.Remove(ChangeIcon);
        base.OnDeactivate();
    }

    public void ChangeIcon()
    {
        var flag = Array.FindLast(languagesSprite, sprite => sprite.Name.Contains(Languages.Name, StringComparison.OrdinalIgnoreCase));
        if (flag != null)
            targetIcon?.Sprite = flag;
    }

    public void OnRateButton() => Hide();

    public void OnFeedbackButton() => IfOnline(WriteLetter);

    /// <summary>Opens the page about privacy. The settings go if it is on the web, and stay below the app's own.</summary>
    public void OnPrivacyPolicyButton()
    {
        if (_config != null)
        {
            OpenPage(_config.PrivacyPolicyUrl, PrivacyPolicyDialog.TypeName, opened: Hide);
            return;
        }
        Log.Info("No config reference");
        Hide();
    }

    public void OnLanguageButton() => Show(LanguagesPopup.TypeName);
}
