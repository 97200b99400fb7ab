namespace Playhouse.Games.MagicSchool;

/// <summary>What pans the hall: a scroll view behind everything, and two arrows.</summary>
internal static class HallPanning
{
    private const int BehindAll = -100;
    private const int UnderTheHand = -10;

    /// <summary>In pixels.</summary>
    private const float ArrowSize = 136;

    /// <summary>From the picture's middle: on the floor, above the open panel.</summary>
    private const float Height = -176;

    public static MenuPannedScroll Add(SceneObject hall)
    {
        var view = new ScrollView { Vertical = false, WheelStep = 300 };
        var panning = new MenuPannedScroll
        {
            // So that no end of the hall is seen, whatever shape the picture has.
            _minBounds = new ViewBounds(-18.6667f, 0, 18.6667f, 0),
            _maxBounds = new ViewBounds(-12.6667f, 0, 12.6667f, 0),
            _scrollStep = 0.4f,
        };
        hall.Add("Panning", new Canvas { Order = BehindAll }, new MSCanvasSetCamera())
            .Add("View", LayoutRect.Fill(), new PointerArea(), view, panning)
            .Add("Content", LayoutRect.Fill());
        var arrows = hall.Add("Arrows", new Canvas { Order = UnderTheHand });
        var left = AddArrow(arrows, "Arrow left", Alignment.Left, isRight: false);
        var right = AddArrow(arrows, "Arrow right", Alignment.Right, isRight: true);
        // None points to where the hall doesn't go on.
        panning._placed.Add(() => (left.Active, right.Active) = (!panning.HasReachedLeftBoundBorder(), !panning.HasReachedRightBoundBorder()));
        return panning;
    }

    private static SceneObject AddArrow(SceneObject arrows, string name, Alignment side, bool isRight)
    {
        var place = LayoutRect.At(side, (isRight ? -24 : 24, Height), (ArrowSize, ArrowSize));
        var arrow = Content.Figure("button-arrow");
        arrow.Transform.Angle = isRight ? 0 : 180;
        return arrows.Add(name, place, new FigureFrame { Figure = arrow }, new MenuScrollButton { _isRightDirection = isRight, _duration = 0.12f });
    }
}
