using Playhouse.Core;
using Playhouse.Shell;
using Stage;
using GameWindow = Playhouse.Shell.GameWindow;

namespace Director.Trials;

/// <summary>The popups of books. Where a server has a book that isn't here, it is shown on its way: "online:BookWindowsTrial".</summary>
internal sealed class BookWindowsTrial : SceneDefinition
{
    protected internal override string Pack => "meadow";

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.Add(Figure("meadow"));
        var buttons = root.Add("Buttons", new Canvas());
        AddButton(buttons, "Quit", () => GameWindow.instance!.ShowQuit());
        AddButton(buttons, "Connection", () => GameWindow.instance!.NoConnection.Show(null, null, null));
        AddButton(buttons, "Gate", () => Scenes.Find<ParentGate>()!.Show(isPassed => Log.Info($"Passed: {isPassed}")));
        AddButton(buttons, "Book", () => GameWindow.instance!.Download.Show(FindBook()));
        AddButton(buttons, "Fetch", () => BooksDownloadManager.instance.DownloadBook(FindBook()));
        AddButton(buttons, "Translate", () => Languages.Code = Languages.Code == "en" ? "de" : "en");
        root.Add(BookWindows.MakeFrame());
    }

    /// <summary>The last one of the nook: what a server has stands behind the shipped ones.</summary>
    private static BookData FindBook() => GameManagerQ2.Instance.Data!.CurrentLanguageData!.GetCollectionFromKey(1)!.Books[^1];

    private static void AddButton(SceneObject canvas, string name, Action clicked)
    {
        Languages.Add("default", $"{name} = {name}");
        var place = LayoutRect.At(Alignment.Center, (canvas.Transform.Children.Count * 300 - 750, -440), (280, 110));
        canvas.AddButton($"Show-{name}", name, place).Clicked.Add(clicked);
    }
}
