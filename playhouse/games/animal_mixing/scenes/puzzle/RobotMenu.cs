using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The panel in which the attachments are offered, and the two buttons that lead on.</summary>
internal sealed class RobotMenu
{
    private const float ButtonSize = 200;
    private const float ArrowSize = 116;

    /// <summary>The panel's frame is on its left alone, so what it holds stands this far right of its middle.</summary>
    private const float Inside = 22;

    private static readonly AnimatorMachine _beckoning = new()
    {
        States = [new("beckon", new Clip("beckon", 1.4f, Clip.Scale(Clip.Middle, (0, 1), (0.7f, 1.07f), (1.4f, 1))) { Loops = true })],
    };

    public RobotMenu(SceneObject root)
    {
        // With the camera, things keep their place when they go from the menu into the world.
        Canvas = root.Add("Interface", new Canvas { Camera = Camera.Main, Order = OfferBubble.Order });
        Apply = AddButton("Apply", "button-yes", Alignment.BottomRight, at: (0, 175));
        Next = AddButton("Next", "button-arrow", Alignment.TopRight, at: (-200, 350));
        // It rests too close to its anchor to hang from the very top.
        Next.SceneObject.Rect.LowerAnchor = Next.SceneObject.Rect.UpperAnchor = (1, 0.9f);

        var panel = Canvas.Add("Panel", LayoutRect.At(Alignment.Right, (AttachmentViewport.HiddenX, 0), (340, 1080)),
            new Image { Sprite = Content.Art("robot-panel") });
        var view = panel.Add("View", LayoutRect.At(Alignment.Center, (Inside, 0), (296, 790)), new Image { Masking = Masking.Mask });
        var slots = view.Add("Slots", LayoutRect.At(Alignment.Top, size: (DragAttachments.SlotSize, 0)),
            new ColumnLayout { Spacing = DragAttachments.SlotGap, Alignment = Alignment.Top },
            new SizeFitter { Height = SizeFit.Preferred });
        List = panel.Add(new ScrollView { Viewport = view.Rect, Content = slots.Rect, Horizontal = false, WheelStep = 145 });

        var menu = panel.Add(new AttachmentViewport { _scrollRect = List });
        AddArrow(panel, "Up", side: 1, menu.Up);
        AddArrow(panel, "Down", side: -1, menu.Down);
    }

    public SceneObject Canvas { get; }

    public ScrollView List { get; }

    public Button Apply { get; }

    public Button Next { get; }

    private Button AddButton(string name, string drawing, Alignment corner, Vector2 at)
    {
        var picture = Content.Figure(drawing);
        picture.Add(new Animator(_beckoning));
        var button = Canvas.Add(name, LayoutRect.At(corner, at, (ButtonSize, ButtonSize)), new FigureFrame { Figure = picture });
        button.Rect.Pivot = (0.5f, 0.5f);
        button.Active = false;
        return button.Add(new Button());
    }

    /// <param name="side">1 at the top, -1 at the bottom.</param>
    private static void AddArrow(SceneObject panel, string name, int side, Action scroll)
    {
        var picture = Content.Figure("button-arrow");
        picture.Get<Figure>()!.Part("icon").Transform.Angle = 90 * side;
        panel.Add(name, LayoutRect.At(Alignment.Center, (Inside, 452 * side), (ArrowSize, ArrowSize)),
            new FigureFrame { Figure = picture },
            new Button { Clicked = new SceneEvent(UIController.PlayClickSound, scroll) });
    }
}
