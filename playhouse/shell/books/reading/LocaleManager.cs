namespace Playhouse.Shell;

/// <summary>The language in which books are read, beside that of the app.</summary>
public sealed class LocaleManager : Component
{
    private static readonly PerRun<LocaleManager?> _instance = new();

    private string _currentLanguageCode = "";

    public event Action<string>? OnLanguageChange;

    public static LocaleManager instance => _instance.Value!;

    /// <summary>The app's, until a book or a reader chooses another. Setting it changes nothing in the app.</summary>
    public string LanguageCode
    {
        get
        {
            if (_currentLanguageCode == "")
                _currentLanguageCode = Languages.Code;
            return _currentLanguageCode;
        }
        set
        {
            if (_currentLanguageCode == value)
                return;
            _currentLanguageCode = value;
            OnLanguageChange?.Invoke(value);
        }
    }

    protected override void OnWake()
    {
        _instance.Value = this;
        ListenUntilDestroyed(Languages.Changed, FollowApp);
    }

    /// <summary>Lets books speak the language of the app from now on.</summary>
    public void FollowApp() => LanguageCode = Languages.Code;
}
