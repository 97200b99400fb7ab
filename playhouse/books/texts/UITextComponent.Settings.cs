namespace Playhouse.Books;

// Reads the record of a text box, and draws the box behind the text.
public sealed partial class UITextComponent
{
    private const string Picture = "ui_text_background";

    /// <summary>Pixels by which the picture of the box is larger than the box, for a shadow.</summary>
    private const float Overhang = 71;

    /// <summary>Pixels of the box for a unit of that picture, which is drawn twice as fine.</summary>
    private const float Fineness = Screen.PixelsPerUnit / 2;

    /// <summary>The side of a quarter of the picture, in pixels of the box.</summary>
    private const float Quarter = 68.5f;

    private TextBoxMode _collapsed = null!;
    private TextBoxMode _expanded = null!;
    private TextBoxMode _mode = null!;

    /// <summary>Seconds for a whole change from one mode to the other.</summary>
    private float _expandSpeed;

    private Color _color;

    /// <summary>Where fingers find it, which is all of the box while it is collapsed.</summary>
    private protected override Mesh Shape => _mode.touchShape ??=
        BookMesh.Rectangle(_mode.position * Pixel, (_mode.size + (_mode == _collapsed ? (Overhang, Overhang) : Vector2.Zero)) * Pixel);

    public override void Initialize(Table data)
    {
        var font = FontManager.intstance;
        _color = font?.color ?? Color.Black;
        _expandSpeed = data.GetFloat("expand_speed", 0);
        ReadModes(data, font?.fontSize ?? 24);
        _label = new Label
        {
            Text = data.GetLocalized("content", KeyOf(node!.player.locale), takesEmpty: true) ?? "",
            ReadsMarkup = false,
            Wraps = true,
            Font = font?.font ?? "",
            Alignment = data.Get("text_align", "") switch
            {
                "Center" => Alignment.Top,
                "Right" => Alignment.TopRight,
                _ => Alignment.TopLeft,
            },
            TakesPointers = false,
        };
        var text = SceneObject.Add("Text", _label);
        text.Transform.Scale = Vector3.One * (Pixel * Screen.PixelsPerUnit);
        _label.Rect.Pivot = (0, 1);
        base.Initialize(data);
        text.Layer = SceneObject.Layer;
    }

    private protected override MeshLook[] CreateMesh(Table data)
    {
        var box = new Material(BookShaders.Find("Default" + PopupEnding)!);
        var picture = data.Get("rounded_corners", false) ? Content.Art(data.Get("shadow", false) ? Picture + "_shadow" : Picture) : null;
        if (picture != null)
            box.SetSprite("_MainTex", picture);
        var letters = new Material(BookShaders.Find("Font" + PopupEnding)!);
        var paper = data.GetColor32("background_color", new Color32(255, 255, 255), 1);
        return [.. new[] { _collapsed, _expanded }.Select(mode => new MeshLook(DrawBox(mode, picture, paper), [box, letters]))];
    }

    /// <summary>Texts have keys of their own for some languages.</summary>
    private static string KeyOf(string locale) => locale switch
    {
        "pt" => "pt_Pt",
        "de" => "de_DE",
        "es" => "es_ES",
        "fr" => "fr_FR",
        "it" => "it_IT",
        _ => locale,
    };

    private void ReadModes(Table data, int fontSize)
    {
        _collapsed = new TextBoxMode(data.Get("size", Vector2.Zero), data.Get("padding", Vector4.Zero))
        {
            fontSize = fontSize,
            fontSizeMin = data.GetInt("font_size_min", data.GetInt("font_size", 0)),
            fontSizeMax = data.GetInt("font_size_max", 50),
            fontSizeStep = data.GetInt("font_size_step", 2),
            hasBackground = data.Get("has_background", false),
        };
        _expanded = new TextBoxMode(data.Get("expand_size", Vector2.Zero), data.Get("expand_padding", Vector4.Zero))
        {
            fontSizeMin = data.GetInt("expand_font_size_min", _collapsed.fontSizeMin),
            fontSizeMax = data.GetInt("expand_font_size_max", _collapsed.fontSizeMax),
            fontSizeStep = data.GetInt("expand_font_size_step", _collapsed.fontSizeStep),
            hasBackground = data.Get("has_expanded_background", false),
        };
        _expanded.fontSize = _expanded.Limit(data.GetInt("expand_font_size", fontSize));
        var corner = data.Get("expand_position", Vector2.Zero);
        _expanded.position = (corner.X + _expanded.size.X / 2, -corner.Y - _expanded.size.Y / 2);
        _mode = _collapsed;
    }

    /// <summary>The picture's quarters keep their size at the corners, and what lies between them is stretched.</summary>
    private static Mesh DrawBox(TextBoxMode mode, Sprite? picture, Color32 paper)
    {
        var mesh = new Mesh();
        if (!mode.hasBackground)
            return mesh;
        // Its edges from its middle, in pixels of the box.
        var frame = picture?.Shape ?? new Rect(-Quarter / Fineness, -Quarter / Fineness, 2 * Quarter / Fineness, 2 * Quarter / Fineness);
        var inner = Vector2.Max((mode.size + (Overhang, Overhang)) / 2 - (Quarter, Quarter), Vector2.Zero);
        foreach (var (y, v) in Cut(inner.Y, frame.Y, frame.Top))
            foreach (var (x, u) in Cut(inner.X, frame.X, frame.Right))
                mesh.Add(new MeshVertex((mode.position + (x, y)) * Pixel, (u, v)) { Color = paper });
        for (var row = 0; row < 3; row++)
            for (var at = row * 4; at < row * 4 + 3; at++)
                mesh.AddQuad(at, at + 1, at + 5, at + 4);
        return mesh;
    }

    /// <summary>The four lines of the grid in one direction, and where they lie on the picture.</summary>
    private static (float At, float Uv)[] Cut(float inner, float low, float high)
    {
        var middle = -low / (high - low);
        return [(-inner + low * Fineness, 0), (-inner, middle), (inner, middle), (inner + high * Fineness, 1)];
    }
}
