using Playhouse.Books;
using Playhouse.Core;
using Stage;

namespace Director.Books;

/// <summary>A desk on which picture books are tried out: it opens each that is shipped, and any other by its id.</summary>
/// <param name="first">Lies open from the start, with nothing over it.</param>
internal sealed class BooksScene(ShippedBook? first = null) : SceneDefinition
{
    public const string Key = "Books";

    private static readonly Vector2 _button = (400, 100);
    private static readonly Color _paper = Color.Parse("#d3ebf7");
    private static readonly Color _ink = Color.Parse("#5b4048");

    protected internal override string Pack => "shared";

    /// <summary>Each shipped book is a scene too, by its name.</summary>
    public static void Register()
    {
        Scenes.Register(Key, static () => new BooksScene());
        foreach (var book in ShippedBook.All)
            Scenes.Register(book.Name, () => new BooksScene(book));
    }

    protected internal override IReadOnlyList<string> ArtFolders => PlayerObjects.ArtFolders;

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = _paper, Layers = 0 });
        var player = root.AddPlayer();
        var fade = root.Add("Fade", new Canvas(), new UiGroup());
        fade.Add("White", LayoutRect.Fill(), new Image { Color = _paper });

        var desk = root.Add("Desk", new Canvas { Order = 1 });
        var start = desk.Add("Start", LayoutRect.Fill());
        var book = desk.Add("Over the book", LayoutRect.Fill());
        var contents = desk.Add("Contents", LayoutRect.Fill());
        contents.Add("Paper", LayoutRect.Fill(), new Image { Color = _paper });
        var wrapper = contents.Add("Scenes", LayoutRect.Fill(new Margins(60, 60, 160, 60)),
            new GridLayout { Columns = 4, CellSize = (440, 110), Spacing = (10, 10) });

        var test = new PlayerTest
        {
            first = first,
            player = player,
            playerStoreBinding = player.playerStoreBinding,
            fadeScreen = fade.Get<UiGroup>()!,
            uiGo = start,
            uiBook = book,
            contents = contents,
            contentsWrapper = wrapper,
            contentsButton = AddSceneButton(wrapper),
            lowQuality = AddToggle(start, "Low quality", (700, 250)),
            multitouchToggle = AddToggle(start, "Multi-touch", (700, 120)),
            defaultArPaintToggle = AddToggle(start, "Paintings of augmented books", (700, -10)),
            inputField = AddField(start, (-225, -380)),
            buildDate = start.Add("Version", LayoutRect.At(Alignment.Bottom, (0, 20), (1600, 40)),
                new Label { Color = _ink, FontSize = 26 }).Add(new BuildDate()),
            buildServer = Environment.GetEnvironmentVariable("BOOK_SERVER") ?? "",
        };

        test.defaultArPaintToggle.Switched.Add(_ => test.ToggleDefaultArPaint());
        var place = new Vector2(-700, 380);
        foreach (var shipped in ShippedBook.All)
        {
            AddButton(start, shipped.Name, place, () => test.LoadShipped(shipped));
            place.Y -= 120;
        }
        AddButton(start, "Local book", (-225, 380), test.LoadDefault);
        AddButton(start, "Load", (225, -380), test.LoadBook);

        var languages = start.Add(new ToggleGroup());
        foreach (var (i, language) in ((string[])["default", "en", "de"]).Index())
        {
            var toggle = AddToggle(start, language, (225, 380 - i * 130));
            toggle.IsOn = i == 0;
            toggle.Group = languages;
            toggle.Switched.Add(isOn =>
            {
                if (isOn)
                    test.SetLanguage(language);
            });
        }

        AddButton(book, "Scenes of the book", (-250, 490), test.ShowContents);
        AddButton(book, "Close the book", (250, 490), test.UnloadBook);
        AddButton(contents, "Back to the book", (0, 460), test.HideContents);
        root.Add("Test", test);
    }

    private static Button AddButton(SceneObject parent, string name, Vector2 at, Action clicked)
    {
        var button = AddBox(parent, name, at).Add(new Button());
        button.Clicked.Add(clicked);
        return button;
    }

    private static Toggle AddToggle(SceneObject parent, string name, Vector2 at)
    {
        var box = AddBox(parent, name, at);
        var mark = box.Add("Mark", LayoutRect.At(Alignment.Left, (15, 0), (30, 30)), new Image { Color = Color.Parse("#5fa83c") });
        return box.Add(new Toggle { Mark = mark });
    }

    private static SceneObject AddBox(SceneObject parent, string name, Vector2 at)
    {
        var box = parent.Add(name, LayoutRect.At(Alignment.Center, at, _button), new Image());
        box.Add("Name", LayoutRect.Fill(new Margins(50, 10, 10, 10)), new Label { Text = name, MaxFontSize = 36, Color = _ink });
        return box;
    }

    private static InputField AddField(SceneObject parent, Vector2 at)
    {
        var field = parent.Add("Book id", LayoutRect.At(Alignment.Center, at, _button), new Image());
        var text = field.Add("Text", LayoutRect.Fill(10)).Add(new Label { FontSize = 36, Color = _ink });
        return field.Add(new InputField { Display = text });
    }

    /// <summary>The pattern of those in the contents, with a line for what is to be known of a scene.</summary>
    private static Button AddSceneButton(SceneObject wrapper)
    {
        var button = wrapper.Add("Scene", new Image());
        button.Add("Name", LayoutRect.Fill(new Margins(10, 10, 10, 40)), new Label { MaxFontSize = 30, Color = _ink });
        button.Add("State", LayoutRect.Fill(new Margins(10, 10, 70, 5)), new Label { FontSize = 22, Color = _ink });
        return button.Add(new Button());
    }
}
