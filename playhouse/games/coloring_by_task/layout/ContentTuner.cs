using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Makes the content of a scroll view as long as the row that it takes in.</summary>
internal sealed class ContentTuner : Component, IValueSetter<Camera>
{
    internal LayoutRect _scrollContent = null!;

    /// <summary>The row of things that is scrolled.</summary>
    internal Transform _targetObject = null!;
    internal ContentTunerData _contentTunerData = null!;

    /// <summary>Made as large as the screen, to feel fingers where the scroll view doesn't.</summary>
    internal BoxCollider? _collider2D;

    /// <summary>Place of the row in the content.</summary>
    internal Vector3 _contentPosition = (0, 0, -1);

    private Camera _camera = null!;

    public Transform TargetObject => _targetObject;

    private ContentTunerDataItem Item => _contentTunerData.GetCurrentContentTunerDataItem()
        ?? throw new InvalidOperationException($"{_contentTunerData} has no entry for a screen of {ScreenRatio.Instance?.Type}: add one");

    public void SetValue(Camera value) => _camera = value;

    public void ConfigureContent()
    {
        _scrollContent.ExtraSize = (GetContentWidth(), 0);
        _targetObject.SetParent(_scrollContent, Keep.Local);
        _targetObject.LocalPosition = _contentPosition;
        _collider2D?.Size = _camera.Area.Size;
        SetStartPosition();
    }

    /// <summary>The content's width in pixels.</summary>
    public float GetContentWidth() => _camera.ToScreen(Item.RightBorder).X - _camera.ToScreen(Item.LeftBorder).X;

    public void SetStartPosition() => _scrollContent.Position = _scrollContent.Position.WithX(-Item.StartPosition.X);
}
