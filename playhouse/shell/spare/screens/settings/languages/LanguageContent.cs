namespace Playhouse.Shell;

/// <summary>Shows those pictures or texts that belong to the present language, and hides the others.</summary>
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
