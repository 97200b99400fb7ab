/*
 * Builds the panel for choosing a language, with ButtonGrid giving both the panel's size and the
 * place of each button. Only languages with texts get one, and the LanguageChanger receives a
 * parameter for each that ties the language to its button, outline and text.
 */
namespace Playhouse.Shell;

/// <summary>A button for each language that has texts. Each table of texts names its own language.</summary>
internal static class LanguageScreen
{
    private const string NameTerm = "language-name";

    public static SceneObject Make()
    {
        var languages = Array.FindAll(Enum.GetValues<LanguageCode>(), language => language.HasTexts());
        // Five languages make three columns and a second row of two, in a panel of 1596 by 614;
        // four make two rows of two.
        var grid = new ButtonGrid(languages.Length, Columns: languages.Length > 4 ? 3 : 2, Cell: (420, 148));
        var screen = new LanguageChanger
        {
            _showType = ScreenShowType.Scale,
            _selectedColor = Color.Parse("#4a9130"),
            _deSelectedColor = Color.White.WithAlpha(0),
            _deSelectedTextColor = Panels.Ink,
        };
        var panel = screen.Frame("language-title", grid.PanelSize);
        screen._languageParameters = [.. languages.Select((language, index) => AddLanguage(panel, language, grid.Place(index)))];
        return ParentScreens.Closable(panel);
    }

    private static LanguageParameter AddLanguage(SceneObject panel, LanguageCode language, LayoutRect place)
    {
        // Without a term: its text stays in its own language.
        var button = panel.AddButton(language.ToString(), term: "", place).Clicks();
        var face = button.SceneObject.Find("face")!;
        // Needs AddButton to put a label somewhere below the face; without one, the next line
        // throws.
        var text = face.GetBelow<Label>(Search.All)!;
        text.MaxFontSize = 46;
        return new LanguageParameter
        {
            _languageCode = language,
            _languageTerm = NameTerm,
            _languageButton = button,
            _languageImage = face.Add("Outline", LayoutRect.Fill()).Add(new Image { Sprite = Content.Art("button-wide-outline") }),
            _languageText = text,
        };
    }
}
