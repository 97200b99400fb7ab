using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Builds the board of puzzles, on layers of its own: the picture lies below the things of the scene, the pieces above.</summary>
internal static class JigsawBoard
{
    /// <summary>The board fits into the window with the row below it, or with pieces around it.</summary>
    private const float Scale = 1.06f;

    /// <summary>The row ends within the frame of the window.</summary>
    private const float PanelScale = 0.97f;

    /// <summary>The height of the row's middle.</summary>
    private const float PanelY = -456;

    public static Jigsaw AddJigsaw(this PopupCanvas popups, Player player)
    {
        var jigsaw = popups.SceneObject.Add("Jigsaw");
        var (picture, scene, row, table) = (AddLayer("Picture"), AddLayer("Scene"), AddLayer("Row"), AddLayer("Table"));

        var image = picture.SceneObject.Add("Image", Middle(), new RawImage { TakesPointers = false }).Get<RawImage>()!;
        var board = table.SceneObject.Add("Board", Middle()).Rect;
        board.Scale = image.Rect.Scale = new Vector3(Scale, Scale, 1);

        var scroll = row.SceneObject.Add("Scroll", LayoutRect.At(Alignment.Center, (0, PanelY), (Jigsaw.PanelWidth, Jigsaw.PanelHeight)),
            new Image { Sprite = Content.Art("tray") });
        scroll.Rect.Scale = new Vector3(PanelScale, PanelScale, 1);
        var content = scroll.Add("Content", LayoutRect.Fill(), new SizeFitter { Width = SizeFit.Preferred });
        var layout = content.Add(new AnimatedHorizontalLayoutGroup
        {
            childForceExpandWidth = false,
            childForceExpandHeight = false,
            Alignment = Alignment.Center,
            spacing = Jigsaw.Spacing,
            Margins = new Margins(24, 0, 24, 0),
        });
        var made = new Jigsaw
        {
            player = player,
            shader = JigsawShaders.Piece,
            defaultImageShader = JigsawShaders.Guide,
            whiteImageShader = JigsawShaders.WhiteGuide,
            image = image,
            board = board,
            panelContent = content.Rect,
            panelScrollRect = scroll.Add(new CustomScrollRect { Content = content.Rect, Vertical = false }),
            panelHorizontalLayout = layout,
            jigsawCanvas = scene,
            imageCanvas = picture,
            panelCanvas = row,
            boardCanvas = table,
        };
        jigsaw.Active = false;
        return jigsaw.Add(made);

        Canvas AddLayer(string name)
        {
            var layer = popups.AddLayer($"Jigsaw {name}");
            layer.SceneObject.SetParent(jigsaw, Keep.Local);
            return layer;
        }

        static LayoutRect Middle() => LayoutRect.At(Alignment.Center, size: Jigsaw.Size);
    }
}
