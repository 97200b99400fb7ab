namespace Playhouse.Shell;

/// <summary>Of pictures or texts that exist once for each language, shows those of the present one.</summary>
public sealed class LanguageContent : Component
{
    internal LanguageSettingConfiguration[] _languageSettings = [];

    protected override void OnEnable()
    {
        ListenUntilDisabled(Languages.Changed, ChangeLanguage);
        ChangeLanguage();
    }

    public void ChangeLanguage()
    {
        foreach (var setting in _languageSettings)
            setting._currentImage.Active = setting._currentLanguage.IsCurrent();
    }
}
