using Playhouse.Services;

namespace Playhouse.Games.ColoringBook;

/// <summary>A tool in the column. The chosen one slides out, as its object's first child.</summary>
internal abstract class PaletteTool : TypeOfTools, IPointerClick
{
    internal CanvasBrush brush = null!;
    internal float scale = 1;
    internal Sounding player = null!;

    /// <summary>Shown while the tool is chosen.</summary>
    internal SceneObject selectedObject = null!;

    /// <summary>The first child's anchored x when the tool is out.</summary>
    internal float _endPosition;

    /// <summary>Set by the scene, it makes this the tool with which the child begins.</summary>
    internal bool isSelected;

    private const float SlideDuration = 0.3f;

    private LayoutRect _childObject = null!;
    private float _startPosition;
    private Tween? _slide;

    /// <summary>Index of the tool in the column.</summary>
    public int toolId { get; internal set; }

    /// <summary>The index of the item in its strip with which it paints.</summary>
    public int selectedPaintId { get; protected set; }

    protected PaletteToolsController parent { get; private set; } = null!;

    protected override void OnWake()
    {
        _childObject = (LayoutRect)Transform.Children[0];
        _startPosition = _childObject.AnchoredPosition.X;
        parent = SceneObject.Parent!.Get<PaletteToolsController>()!;
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (isSelected)
            return;
        TakeUp();
        AppTrackQ7.Current?.SendEventPaintToolClick(SceneObject.Name);
        parent.ShowCurrentTool(toolId, toolTypes);
        SoundController.instance?.OnDefaultTapSound();
    }

    public void OnToggleChange(bool on)
    {
        if (on)
            player.ChangeToMySound();
        _slide?.Kill();
        _slide = _childObject.MoveAnchoredXTo(on ? _endPosition : _startPosition, SlideDuration);
        selectedObject.Active = on;
        isSelected = on;
    }

    /// <summary>Makes the next strokes its own. Its strip comes a moment later, so it brings its paint along.</summary>
    protected virtual void TakeUp()
    {
        lineConfig.Brush = brush;
        lineConfig.Scale = scale;
    }
}
