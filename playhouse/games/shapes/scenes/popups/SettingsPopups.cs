namespace Playhouse.Games.Shapes;

/// <summary>The settings, and the languages that they offer.</summary>
internal static class SettingsPopups
{
    private const float Gap = 26;

    /// <param name="Term">Of its text.</param>
    private readonly record struct Offer(string Name, string Icon, string Term, Action Action);

    public static SceneObject Settings()
    {
        var settings = new SettingsPopup();
        Offer[] offers =
        [
            new("Languages", "icon-language", "settings-language", settings.OnLanguageButton),
            new("Agreement", "shield", "settings-agreement", () => GoOnTo(AgreementPopup.TypeName)),
            .. AppSettings.StorePage == "" ? (Offer[])[] : [new("Rating", "star", "settings-rate", AskForRating)],
            new("Exit", "shapes/icon-exit", "exit-quit", () => GoOnTo(ExitPopup.TypeName)),
        ];

        var cell = new Vector2(880, 132);
        var panel = settings.Frame("settings-title", (1220, 290 + offers.Length * (cell.Y + Gap) - Gap));
        foreach (var (index, (name, icon, term, action)) in offers.Index())
        {
            var button = panel.AddButton(name, term, LayoutRect.At(Alignment.Top, (0, -150 - index * (cell.Y + Gap)), cell)).Calls(action);
            var picture = button.AddIcon(Content.Art(icon), textSize: 44);
            if (index == 0)
                settings.targetIcon = picture;
        }
        settings.languagesSprite = [Content.Art("shapes/flag-english"), Content.Art("shapes/flag-german")];
        panel.AddClose(settings.Hide);
        return settings.SceneObject;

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
        const int Columns = 2;
        var cell = new Vector2(420, 150);
        var codes = Languages.Codes.ToArray();
        var rows = (codes.Length + Columns - 1) / Columns;

        var popup = new LanguagesPopup { mSelectionColor = Color.Parse("#4a9130") };
        var panel = popup.Frame("language-title", (1140, 300 + rows * (cell.Y + Gap) - Gap));
        popup._ButtonImages = [.. codes.Select((code, index) =>
        {
            var (row, column) = Math.DivRem(index, Columns);
            var x = (column - (Columns - 1) / 2f) * (cell.X + Gap);
            return AddLanguage(panel, popup, code, LayoutRect.At(Alignment.Top, (x, -155 - row * (cell.Y + Gap)), cell));
        })];
        panel.AddClose(popup.Hide);
        return popup.SceneObject;
    }

    private static Image AddLanguage(SceneObject panel, LanguagesPopup popup, string code, LayoutRect place)
    {
        // Without a term: its text stays in its own language.
        var button = panel.AddButton(code, term: "", place).Calls(() =>
        {
            UserPreferences.Language = code;
            popup.OnButton(code);
        });
        var face = button.SceneObject.Child("face")!;
        face.Child("Text")!.Get<Label>()!.Text = Languages.Text("language-name", code);
        return face.Add(code, LayoutRect.Fill()).Add(new Image { Sprite = Content.Art("shapes/button-wide-rim") });
    }
}
