using Playhouse.Games.Shapes;
using Stage;

namespace Director.Trials;

/// <summary>
/// The pieces of the shapes game: each beside its hole in all colors or in one of the three sizes, fitted into it, or drifting about.
/// A tap on the name of a face shows it on all pieces.
/// </summary>
internal sealed class PiecesTrial : SceneDefinition
{
    private readonly List<SceneObject> _pages = [];

    protected internal override string Pack => "shapes";

    protected internal override IReadOnlyList<string> Packs => [Pack, "shared"];

    protected internal override IReadOnlyList<string> ArtFolders => ["shapes/pieces"];

    protected internal override void Build(SceneObject root)
    {
        var camera = new Camera { Background = Color.Parse("#fff6e3") };
        root.Add("Camera", camera);
        AddPage(root, "colors", AddColors);
        foreach (var size in ShapeTables.Sizes._items)
            AddPage(root, size.Id, page => AddForms(page, size.Scale * 1.16f, apart: size.Scale * 1.97f + 0.3f));
        AddPage(root, "fitted", page => AddForms(page, scale: 1.16f, apart: 0));
        AddPage(root, "flying", page => AddFlight(page, camera));
        foreach (var face in PieceFaceAnimations.MachineOf("star").States)
            AddButton(root, face.Name, () => ShowFace(root, face.Id));
    }

    private static void AddColors(SceneObject page)
    {
        foreach (var (column, form) in PieceTemplates.Forms.Index())
            foreach (var (row, color) in ShapeTables.Colors._items.Index())
                AddPair(page, form, color.Color, ((column - 3.5f) * 2.38f, (2.5f - row) * 1.65f + 0.4f), apart: 1.19f, scale: 0.62f);
    }

    private static void AddForms(SceneObject page, float scale, float apart)
    {
        var colors = ShapeTables.Colors._items;
        foreach (var (i, form) in PieceTemplates.Forms.Index())
            AddPair(page, form, colors[i % colors.Count].Color, ((i % 3 - 1) * 6.4f, 3.7f - i / 3 * 3.4f), apart, scale);
    }

    private static void AddFlight(SceneObject page, Camera camera)
    {
        ShapeFlight.AddTo(page, camera);
        page.AddTouch(camera);
    }

    private static void AddPair(SceneObject page, string form, Color color, Vector2 at, float apart, float scale)
    {
        Add(PieceTemplates.Holes, apart / 2);
        Add(PieceTemplates.Shapes, -apart / 2);

        void Add(TemplateContainer templates, float x)
        {
            // Pieces set their own size as they wake.
            var place = page.Add("Place", at: (at.X + x, at.Y));
            place.Transform.Scale = (scale, scale, 1);
            templates.Find(form)!.Make(place).Get<DriftingPiece>()!.Color = color;
        }
    }

    private void AddPage(SceneObject root, string name, Action<SceneObject> fill)
    {
        var page = root.Add($"Page {name}");
        page.Active = _pages.Count == 0;
        _pages.Add(page);
        fill(page);
        AddButton(root, name, () => _pages.ForEach(other => other.Active = other == page));
    }

    private static void ShowFace(SceneObject root, NameId face)
    {
        foreach (var animator in root.GetAllBelow<Animator>())
            animator.Play(face);
    }

    private static void AddButton(SceneObject root, string name, Action act) =>
        root.Add(name, at: (root.GetAllBelow<TapGesture>().Count() * 1.58f - 8.7f, -5.1f),
            new Label { Text = name, FontSize = 30, Color = Color.Parse("#5b4048") },
            new BoxCollider { Size = (1.5f, 0.5f) },
            new TapGesture { Tapped = new SceneEvent(act) });
}
