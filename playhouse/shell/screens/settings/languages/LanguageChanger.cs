/*
 * Wires each language button to ChangeLanguage once, as the screen is instantiated, and repaints
 * the entries whenever it is shown or a choice is made. A choice travels as the name of its enum
 * member: that name is written to Core.UserPreferences.Language, and IsCurrent compares it with
 * Languages.Name to find the entry to mark.
 */
namespace Playhouse.Shell;

/// <summary>Offers the languages, each by its own name, and marks the one that holds.</summary>
public sealed class LanguageChanger : BaseScreen
{
    internal LanguageParameter[] _languageParameters = [];
    internal Color _selectedColor;
    internal Color _deSelectedColor;
    internal Color _deSelectedTextColor;

    public override void OnInstantiatedScreen()
    {
        foreach (var parameter in _languageParameters)
            parameter._languageButton.Clicked.Add(() => ChangeLanguage(parameter));
    }

    protected override void OnShow() => ActivateSelectedLanguage();

    protected override void OnDestroy()
    {
        // Clear empties the whole list, so a listener that others added to these buttons goes too.
        foreach (var parameter in _languageParameters)
            parameter._languageButton.Clicked.Clear();
    }

    public void ActivateSelectedLanguage()
    {
        foreach (var parameter in _languageParameters)
        {
            var isSelected = parameter._languageCode.IsCurrent();
            parameter._languageText.Text = Languages.Text(parameter._languageTerm, parameter._languageCode.ToString());
            parameter._languageText.Color = isSelected ? _selectedColor : _deSelectedTextColor;
            parameter._languageImage.Color = isSelected ? _selectedColor : _deSelectedColor;
        }
    }

    public void ChangeLanguage(LanguageParameter parameter)
    {
        // Tapping the language in use writes nothing and repaints nothing.
        if (parameter._languageCode.IsCurrent())
            return;
        SetCurrentAppLanguage(parameter._languageCode.ToString());
        ActivateSelectedLanguage();
    }

    /// <param name="name">In English, like "German".</param>
    public void SetCurrentAppLanguage(string name) => Core.UserPreferences.Language = name;
}
