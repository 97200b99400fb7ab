namespace Playhouse.Shell;

/// <summary>Lets the reader choose the language of the books, and marks the one that is chosen.</summary>
public sealed class LanguagePopup : Popup
{
    internal (string code, SceneObject img)[] languages = [];

    protected override void OnEnable() => LocaleManager.instance.OnLanguageChange += Mark;

    protected override void OnStart() => Mark(LocaleManager.instance.LanguageCode);

    protected override void OnDisable()
    {
        LocaleManager.instance.OnLanguageChange -= Mark;
        base.OnDisable();
    }

    public void SelectLanguage(string code)
    {
        LocaleManager.instance.LanguageCode = code;
        Mark(LocaleManager.instance.LanguageCode);
    }

    private void Mark(string chosen)
    {
        foreach (var (code, img) in languages)
            img.Active = code == chosen;
    }
}
