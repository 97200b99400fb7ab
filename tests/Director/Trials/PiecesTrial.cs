/*
 * Lays the pieces out twice, in a group by color and in a group by size, of which one is active at
 * a time. Build hides the size group, fills both, and adds the labels that swap them or set a
 * face. AddColors and AddSizes make holes and shapes through the shared Add, but put only the
 * shapes into _shapes, the list that ShowFace goes through.
 */
using Playhouse.Games.Shapes;
using Stage;

namespace Director.Trials;

/// <summary>
/// The pieces of the shapes game: all forms in all colors, each beside its hole. A tap on a word shows them in the three sizes, or with
/// that face.
/// </summary>
internal sealed class PiecesTrial : Trial
{
    private const float Small = 0.6f;

    private readonly List<SceneObject> _shapes = [];

    protected internal override IReadOnlyList<string> Packs => ["shapes", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders => ["shapes/pieces"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = Color.Parse("#fff6e3") });
        var colors = root.Add("Colors");
        var sizes = root.Add("Sizes");
        sizes.Active = false;
        AddColors(colors);
        AddSizes(sizes);

        // Both flags are turned over together, so the groups stay opposite because they start so:
        // colors on, sizes off.
        AddButton(root, 0, "sizes", () => (colors.Active, sizes.Active) = (!colors.Active, !sizes.Active));
        foreach (var (i, face) in new[] { "idle", "held", "missed", "happy" }.Index())
            AddButton(root, i + 1, face, () => ShowFace(face));
    }

    private void AddColors(SceneObject parent)
    {
        foreach (var (column, form) in PieceTemplates.Forms.Index())
            foreach (var (row, color) in ShapeTables.Colors._items.Index())
            {
                // Column 0 centers at -3.5 * 2.36 = -8.26, with the hole at -7.68 and the shape at
                // -8.84.
                var x = (column - 3.5f) * 2.36f;
                var y = (2.5f - row) * 1.6f + 0.45f;
                Add(parent, PieceTemplates.Holes, form, color.Color, (x + 0.58f, y), Small);
                _shapes.Add(Add(parent, PieceTemplates.Shapes, form, color.Color, (x - 0.58f, y), Small));
            }
    }

    private void AddSizes(SceneObject parent)
    {
        var colors = ShapeTables.Colors._items;
        foreach (var (column, form) in PieceTemplates.Forms.Index())
        {
            var (x, y) = ((column - 3.5f) * 2.36f, 4.3f);
            foreach (var size in ShapeTables.Sizes._items.OrderBy(size => size.Scale))
            {
                var scale = size.Scale * 1.16f;
                // y goes down by 0.55 of the scale before the piece and again after it, plus a gap
                // of 0.4, so pieces of unlike size stack evenly. At a scale of 1 the first sits at
                // 3.75 and the next starts from 2.8.
                y -= scale * 0.55f;
                Add(parent, PieceTemplates.Holes, form, colors[column % 6].Color, (x, y), scale);
                _shapes.Add(Add(parent, PieceTemplates.Shapes, form, colors[column % 6].Color, (x, y), scale));
                y -= scale * 0.55f + 0.4f;
            }
        }
    }

    private static SceneObject Add(SceneObject parent, TemplateContainer templates, string form, Color color, Vector3 at, float scale)
    {
        var thing = templates.Find(form)!.Make(at, parent: parent);
        thing.Get<Piece>()!.Color = color;
        thing.Transform.Scale = (scale, scale, 1);
        return thing;
    }

    private void ShowFace(string face)
    {
        // Shapes in the hidden group are skipped, so a face chosen before a swap is not played on
        // the other group.
        foreach (var shape in _shapes)
            if (shape.ActiveInTree)
                shape.GetBelow<Animator>()!.Play(face);
    }

    private static void AddButton(SceneObject root, int index, string name, Action act) =>
        root.Add(name, at: ((index - 2) * 2, -5.1f),
            new Label { Text = name, FontSize = 30, Color = Color.Parse("#5b4048") },
            new BoxCollider { Size = (1.8f, 0.5f) },
            new TapGesture { Tapped = new SceneEvent(act) });
}
