/*
 * Builds two popups that are grids of buttons, each panel as large as its number of buttons asks
 * for. The settings collect their tiles in an array, lay them out one by one, and hand the form an
 * icon and the flags; a tile calls the form's own method or goes on to another popup by its form
 * name. In the languages popup, a button stores the choice and then tells the form.
 */
using Playhouse.Shell;
using UserPreferences = Playhouse.Core.UserPreferences;

namespace Playhouse.Games.Shapes;

/// <summary>The settings, and the languages that they offer.</summary>
internal static class SettingsPopups
{
    public static SceneObject Settings()
    {
        var settings = new SettingsPopup();
        // Contacts adds none, one or two tiles, so there are four to six. They are all in the
        // array before the grid is measured, so a missing one leaves no gap.
        SettingsTile[] settingsTiles =
        [
            new("Languages", "icon-language", "settings-language", settings.OnLanguageButton),
            new("Privacy", "shield", "privacy-policy", settings.OnPrivacyPolicyButton),
            new("Agreement", "icon-terms", "settings-agreement", () => GoOnTo(AgreementPopup.TypeName)),
            .. Contacts(),
            new("Exit", "shapes/icon-exit", "exit-quit", () => GoOnTo(ExitPopup.TypeName)),
        ];

        var grid = new ButtonGrid(settingsTiles.Length, Columns: 2, Cell: (580, 130));
        var panel = settings.Frame("settings-title", grid.PanelSize);
        foreach (var (index, settingsTile) in settingsTiles.Index())
        {
            var (button, icon) = settingsTile.AddTo(panel, grid.Place(index));
            button.Calls(settingsTile.Action);
            // Only the first tile's icon is kept, which is the one for languages, so that tile
            // must stay first.
            settings.targetIcon ??= icon;
        }
        settings.languagesSprite = [.. Enum.GetValues<LanguageCode>().Where(static language => language.HasTexts())
            .Select(static language => Content.Art($"shapes/flag-{language}".ToLowerInvariant()))];
        panel.AddClose(settings.Hide);
        return settings.SceneObject;

        IEnumerable<SettingsTile> Contacts()
        {
            if (AppSettings.ContactMail != "")
                yield return new("Write", "icon-mail", "settings-write", settings.OnFeedbackButton);
            if (AppSettings.StorePage != "")
                yield return new("Rating", "star", "settings-rate", AskForRating);
        }

        void AskForRating()
        {
            settings.OnRateButton();
            // Who is here has passed the gate.
            PopupForm.Show(RatingPopup.TypeName, form => ((RatingPopup)form).UseParentalGate = false);
        }

        void GoOnTo(string formName)
        {
            settings.Hide();
            PopupForm.Show(formName);
        }
    }

    /// <summary>A button for each language that has texts, called as it calls itself.</summary>
    public static SceneObject MakeLanguages()
    {
        var codes = Languages.Codes.ToArray();
        var grid = new ButtonGrid(codes.Length, Columns: 2, Cell: (420, 148));
        var popup = new LanguagesPopup { mSelectionColor = Color.Parse("#4a9130") };
        var panel = popup.Frame("language-title", grid.PanelSize);
        popup._ButtonImages = [.. codes.Select((code, index) => AddLanguage(panel, popup, code, grid.Place(index)))];
        panel.AddClose(popup.Hide);
        return popup.SceneObject;
    }

    /// <summary>
    /// Answers the rim laid over the button's face, not the button. The form keeps the rims in the
    /// order of the codes.
    /// </summary>
    private static Image AddLanguage(SceneObject panel, LanguagesPopup popup, string code, LayoutRect place)
    {
        // Without a term: its text stays in its own language.
        var button = panel.AddButton(code, term: "", place).Calls(() =>
        {
            // Stored first, so that OnButton already runs with the new language.
            UserPreferences.Language = code;
            popup.OnButton(code);
        });
        // The button must have a child "face" with a "Text" inside, or this throws.
        var face = button.SceneObject.Child("face")!;
        face.Child("Text")!.Get<Label>()!.Text = Languages.Text("language-name", code);
        return face.Add(code, LayoutRect.Fill()).Add(new Image { Sprite = Content.Art("shapes/button-wide-rim") });
    }
}
