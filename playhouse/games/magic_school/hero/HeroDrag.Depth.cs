namespace Playhouse.Games.MagicSchool;

// The nearer to the front of the floor the raccoon's feet are, the larger it is, and the more it hides.
public partial class HeroDrag
{
    internal SortingGroup _sortingGroup = null!;

    /// <summary>The raccoon's feet.</summary>
    internal Transform _heroBottomPoint = null!;

    /// <summary>Its scale at the floor's back edge, and at the front one.</summary>
    internal Vector2 _minMaxScaleMultiplier = (1, 1);

    /// <summary>Its order at the floor's back edge, and at the front one.</summary>
    internal Vector2 _minMaxSortingGroupOrder = (1, 1);

    /// <summary>For a raccoon that is carried, or that flies.</summary>
    internal int _draggingSortingLayer;
    internal int _defaultSortingLayer;

    /// <summary>The floor's front edge, and its back one.</summary>
    private Vector2 _minMaxGroundPositionY;

    /// <summary>0 at the floor's front edge or before it, 1 at the back edge or above it.</summary>
    private float Depth => Calc.InverseLerp(_minMaxGroundPositionY.X, _minMaxGroundPositionY.Y, _heroBottomPoint.Position.Y);

    public void SaveMinMaxGroundPositions(Bounds groundBounds) => _minMaxGroundPositionY = (groundBounds.Min.Y, groundBounds.Max.Y);

    public void UpdateHeroOrderAndScale()
    {
        UpdateScaleOnTouch();
        UpdateSortingOrderOnTouch();
    }

    /// <summary>The scale settles within a few frames, at the floor's edges at once.</summary>
    public void UpdateScaleOnTouch()
    {
        var goal = Vector3.One * AtDepth(_minMaxScaleMultiplier);
        Transform.Scale = Depth is > 0 and < 1 ? Calc.Lerp(Transform.Scale, goal, 0.5f) : goal;
    }

    public void UpdateSortingOrderOnTouch() => _sortingGroup.Order = (int)AtDepth(_minMaxSortingGroupOrder);

    public void ChangeSortingLayer(int newLayerId) => _sortingGroup.SortingLayerId = newLayerId;

    public void ChangeSortingLayerToDragging() => ChangeSortingLayer(_draggingSortingLayer);

    public void ChangeSortingLayerToDefault() => ChangeSortingLayer(_defaultSortingLayer);

    private float AtDepth(Vector2 backAndFront) => Calc.Lerp(backAndFront.Y, backAndFront.X, Depth);

    // Until its first arrival is over, the raccoon comes through the hall before everything else.
    private void RestOnLayer() => ChangeSortingLayer(GameDataPrefs.HasShownStartScene ? _defaultSortingLayer : _draggingSortingLayer);
}
