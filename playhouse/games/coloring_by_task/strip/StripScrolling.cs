/*
 * Builds the scroll view around the row and ties its start to the started event. The steps of
 * AddTo add their listeners in an order that matters: the content is configured, the filter gets
 * its prefs name, the remembered position is set, and only then may the nudge begin, which reads
 * both filter and position. The same filter decides whether the position is saved.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Lets the row of pictures be scrolled. It begins where it was left, and nudges until a child has moved it.</summary>
internal static class StripScrolling
{
    /// <param name="started">Raised once the strip stands.</param>
    public static ScrollView AddTo(SceneObject canvas, SceneObject row, SceneEvent started)
    {
        var scroll = new ScrollView { Vertical = false, WheelStep = PictureRow.Distance, StepsAreItems = true };
        var pictures = row.GetAllBelow<ColoringMenuItemVisualization>();
        AddView(canvas, scroll, row, PictureRow.LengthOf(pictures.Count), started);
        var hasMoved = AddHasMoved(scroll, started);
        AddMemory(scroll, hasMoved, started);
        AddNudge(scroll, hasMoved, started);
        return scroll;
    }

    private static void AddView(SceneObject canvas, ScrollView scroll, SceneObject row, float length, SceneEvent started)
    {
        var content = new LayoutRect { LowerAnchor = (0, 0), UpperAnchor = (0, 1), Pivot = (0, 0.5f) };
        canvas.Add("Pictures", LayoutRect.Fill(), scroll).Add("Content", content).Add(row);
        scroll.Content = content;

        // Left edge of the screen in units from its middle, so it is negative. For example, 2000
        // pixels at 100 to a unit give -10, and ten pictures, 7120 pixels long, put the right
        // border at -10 + 71.2 = 61.2.
        var left = Screen.Width / Screen.PixelsPerUnit / -2;
        var tuner = canvas.Add(new ContentTuner
        {
            _scrollContent = content,
            _targetObject = row.Transform,
            _contentPosition = Vector3.Zero,
            _contentTunerData = new ContentTunerData(new ContentTunerDataItem(
                RatioType.HD, StartPosition: (-left, 0), LeftBorder: (left, 0), RightBorder: (left + length / Screen.PixelsPerUnit, 0))),
        });
        var canvases = canvas.Add(new CanvasCameraReceiver { _canvas = [canvas.Get<Canvas>()!] });
        // The camera is set before the next listener configures the content.
        started.Add(canvas.Add(new CameraSetter { _cameraSetter = [canvases, tuner] }).Set);
        started.Add(tuner.ConfigureContent);
    }

    /// <summary>Permits once a child has moved the row, in whatever visit.</summary>
    private static PrefsFilter AddHasMoved(ScrollView scroll, SceneEvent started)
    {
        var hasMoved = scroll.SceneObject.Add(new PrefsFilter());
        var name = scroll.SceneObject.Add(new PrefsKeySetter { _prefsKeySelector = PrefsKeyData.Scrolled, _prefsFilter = hasMoved });
        started.Add(name.SetPrefsNameByKey);
        return hasMoved;
    }

    private static void AddMemory(ScrollView scroll, PrefsFilter hasMoved, SceneEvent started)
    {
        var position = scroll.SceneObject.Add(new ScrollPositionHolder { _scrollRect = scroll });
        started.Add(position.Setup);
        // Saving writes to the disk, so it waits until the view is disabled instead of following
        // each movement.
        scroll.SceneObject.Add(new DisableEventDispatcher())._disabled.Add(() =>
        {
            // Before, only the nudge moves it.
            if (hasMoved.IsPermitted())
                position.SaveFloatNumber();
        });
    }

    private static void AddNudge(ScrollView scroll, PrefsFilter hasMoved, SceneEvent started)
    {
        var nudge = scroll.SceneObject.Add(new TweenScrollRect { _scrollRect = scroll });
        started.Add(() =>
        {
            if (!hasMoved.IsPermitted())
                Nudge(nudge);
        });
        scroll.Started.Add(() =>
        {
            // Stops first, so that the nudge doesn't pull against the finger. The condition is set
            // only the first time, and from then on no visit nudges.
            nudge.Stop();
            if (!hasMoved.IsPermitted())
                hasMoved.SetCondition(true);
        });
    }

    private static void Nudge(TweenScrollRect nudge)
    {
        // Heads for the farther end, so the share stays between 0 and 1: 0.2 goes to 0.23, and 1
        // to 0.97. Four loops back and forth leave the row where it began.
        nudge._scrollData = new ScrollData
        {
            TargetNormalizedPosition = nudge._scrollRect.HorizontalShare < 0.5f ? 0.03f : -0.03f,
            IsRelative = true,
            Delay = 1.5f,
            Duration = 0.5f,
            EaseType = Ease.InOutSine,
            LoopCount = 4,
            LoopType = Loop.BackAndForth,
        };
        nudge.Scroll();
    }
}
