namespace Playhouse.Games.Vehicles;

/// <summary>Scrolls a row so far that the item which was chosen last is seen.</summary>
public sealed class MoveScrollTarget : Component, IPointerDown
{
    internal SceneObject[] _objects = [];
    internal Ease _ease = Ease.InOutSine;
    internal float _duration = 1;

    private static readonly PerRun<string> _lastSelectedObject = new(static () => "");

    private LayersWithOffset? _layersWithOffset;
    private LayoutRect _targetTransform = null!;
    private Tween? _moveTween;

    /// <summary>The name of the item to bring into view.</summary>
    public static string lastSelectedObject { get => _lastSelectedObject.Value; set => _lastSelectedObject.Value = value; }

    protected override void OnWake() => _layersWithOffset = Get<LayersWithOffset>();

    /// <param name="content">What is scrolled.</param>
    public void MoveToLastPressedObject(Transform content)
    {
        if (lastSelectedObject == "")
            return;
        _targetTransform = content.SceneObject.Rect;
        for (var i = 0; i < _objects.Length; i++)
            if (_objects[i].Name == lastSelectedObject)
                MoveToTarget(i);
    }

    /// <summary>Scrolls the row to an item, only to the left and never past its end.</summary>
    public void MoveToTarget(int idObject)
    {
        var way = Screen.Width / 2f - Camera.Main!.ToScreen(_objects[idObject].Transform.Position).X;
        if (way > 0)
            return;
        var farthest = Screen.Width - _targetTransform.ExtraSize.X;
        _moveTween?.Kill();
        _moveTween = Tweens
            .To(_targetTransform, static content => content.AnchoredPosition.X,
                static (content, x) => content.AnchoredPosition = content.AnchoredPosition with { X = x },
                MathF.Max(way, farthest), _duration)
            .Ease(_ease).OnUpdate(() => _layersWithOffset?.Move());
    }

    /// <summary>A touch stops it where it is.</summary>
    public void OnPointerDown(PointerEvent pointer) => _moveTween?.Kill();
}
