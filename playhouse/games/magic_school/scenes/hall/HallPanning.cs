namespace Playhouse.Games.MagicSchool;

/// <summary>What pans the hall: a scroll view behind everything, and two arrows.</summary>
internal static class HallPanning
{
    private const int BehindAll = -100;
    private const int UnderTheHand = -10;

    // In pixels, from the picture's side and from its middle: above the open panel and its handle.
    private const float ArrowSize = 140;
    private const float Edge = 82;
    private const float Height = -155;

    public static MenuPannedScroll AddTo(SceneObject hall)
    {
        // By whole steps alone: windows and doors that follow a touchpad to and fro would flash.
        var view = new ScrollView { Vertical = false, WheelStep = 300, StepsAreItems = true };
        var panning = new MenuPannedScroll
        {
            // So that no end of the hall is seen, whatever shape the picture has.
            _minBounds = new ViewBounds(-18.6667f, 0, 18.6667f, 0),
            _maxBounds = new ViewBounds(-12.6667f, 0, 12.6667f, 0),
            _scrollStep = 0.4f,
            // The child can't touch anything meanwhile.
            _startSceneScrollDuration = 2,
        };
        hall.Add("Panning", new Canvas { Order = BehindAll }, new MSCanvasSetCamera())
            .Add("View", LayoutRect.Fill(), new PointerArea(), view, panning)
            .Add("Content", LayoutRect.Fill());
        var arrows = hall.Add("Arrows", new Canvas { Order = UnderTheHand });
        var left = AddArrow(arrows, "Arrow left", isRight: false);
        var right = AddArrow(arrows, "Arrow right", isRight: true);
        // None points to where the hall doesn't go on.
        panning._placed.Add(() =>
        {
            left.Active = !panning.HasReachedLeftBoundBorder();
            right.Active = !panning.HasReachedRightBoundBorder();
        });
        return panning;
    }

    private static SceneObject AddArrow(SceneObject arrows, string name, bool isRight)
    {
        var side = new Vector2(isRight ? 1 : 0, 0.5f);
        var place = new LayoutRect
        {
            LowerAnchor = side,
            UpperAnchor = side,
            AnchoredPosition = (isRight ? -Edge : Edge, Height),
            ExtraSize = (ArrowSize, ArrowSize),
            Scale = (isRight ? 1 : -1, 1, 1),
        };
        return arrows.Add(name, place, new FigureFrame { Figure = Content.Figure("button-arrow") },
            new MenuScrollButton { _isRightDirection = isRight, _duration = 0.12f });
    }
}
