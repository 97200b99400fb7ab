namespace Playhouse.Games.Shapes;

/// <summary>Seam. The recipes of shapes, holes and trails, each called after its form.</summary>
internal static class PieceTemplates
{
    public static string[] Forms => ["circle", "square", "triangle", "star", "heart", "flower", "moon", "cloud"];

    public static TemplateContainer Shapes => new() { _items = [.. Forms.Select(form => new Template(form, () => MakeShape(form)))] };

    public static TemplateContainer Holes => new() { _items = [.. Forms.Select(form => new Template(form, () => MakeHole(form)))] };

    public static TemplateContainer Trails => new() { _items = [.. Forms.Select(form => new Template(form, MakeTrail))] };

    private static SceneObject MakeShape(string form)
    {
        var picture = new SpriteRenderer { Sprite = Content.Art("star") };
        var group = new SortingGroup();
        var body = new Body { Kind = BodyKind.Kinematic };
        return new SceneObject(form, group, body, new CircleCollider { Radius = 1 }, picture,
            new Shape { mSprite = picture, mDrawOrderGroup = group, mBody = body })
        { Layer = Layers.Shapes };
    }

    private static SceneObject MakeHole(string form)
    {
        var picture = new SpriteRenderer { Sprite = Content.Art("star") };
        var group = new SortingGroup();
        return new SceneObject(form, group, new Body { Kind = BodyKind.Kinematic }, new CircleCollider { Radius = 1 }, picture,
            new Hole { mSprite = picture, mDrawOrderGroup = group })
        { Layer = Layers.ShapeHoles, Tag = Hole.Tag };
    }

    private static SceneObject MakeTrail() => new("Trail", new Trail());
}
