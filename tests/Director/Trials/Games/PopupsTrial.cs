using Playhouse.Core;
using Playhouse.Games.Shapes;
using Stage;

namespace Director.Trials;

/// <summary>A button for every popup of the shapes game, called by its name, and one that changes the language.</summary>
internal sealed class PopupsTrial : SceneDefinition
{
    private const int Columns = 4;

    protected internal override string Pack => "shapes";

    protected internal override IReadOnlyList<string> Packs => [Pack, "meadow", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders =>
        ["meadow", "shapes/forms", "shared/corner", "shared/buttons", "shared/interface"];

    protected internal override void Build(SceneObject root)
    {
        AppSettings.Set("store-page", "https://www.example.org/playhouse");
        AppSettings.Set("contact-mail", "hello@example.org");
        Languages.Load("shapes/shapes");

        var camera = root.Add("Camera").Add(new Camera());
        root.Add(Content.Figure("meadow/meadow"));
        root.Add("Services", new PopupServices());
        var buttons = root.Add("Buttons", new Canvas { Camera = camera });
        foreach (var template in PopupTemplates.All)
            AddButton(buttons, template.Name, () => IoC.Resolve<FormManager>()!.Activate(template.Name));
        AddButton(buttons, "Translate", () => Languages.Code = Languages.Code == "en" ? "de" : "en");
    }

    private static void AddButton(SceneObject canvas, string name, Action clicked)
    {
        var (row, column) = Math.DivRem(canvas.Transform.Children.Count, Columns);
        Languages.Add("default", $"{name} = {name}");
        var place = LayoutRect.At(Alignment.Center, (column * 450 - 675, 225 - row * 150), (420, 130));
        canvas.AddButton($"Show-{name}", name, place).Clicked.Add(clicked);
    }
}
