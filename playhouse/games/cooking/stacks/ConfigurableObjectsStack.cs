using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A pile on a main object. It only grows: a new pile is a new object.</summary>
public sealed class ConfigurableObjectsStack : Component, IConfigurableObjectsStack<IOverlaidPiece>
{
    internal int _maxStackSize = 20;

    /// <summary>Resizes the pile's collider; by default the one on its own object.</summary>
    internal IResizableColliderConfigure<BoxCollider>? _colliderConfigure;
    internal OverlaidObjectParametersData _overlaidObjectsParametersData = null!;

    /// <summary>Raised with the added piece.</summary>
    internal readonly SceneEvent<SceneObject> _onPieceAddedToStack = new();

    /// <summary>Raised with the pile's own object before each piece that may join, even if the pile turns out to be full.</summary>
    internal readonly SceneEvent<SceneObject> _onBeforePieceAddedToParentStackObject = new();

    /// <summary>Raised when a piece was added that carried no pile of its own.</summary>
    internal readonly SceneEvent _singlePieceAddedToStack = new();
    internal readonly SceneEvent _resetToDefault = new();

    private readonly List<IOverlaidPiece> _gameplayPieces = [];
    private Vector2 _initialColliderSize;
    private Vector2 _initialColliderOffset;

    protected override void OnWake()
    {
        _colliderConfigure ??= Get<BoxColliderConfigurator>()!;
        var collider = _colliderConfigure.GetValue();
        (_initialColliderSize, _initialColliderOffset) = (collider.Size, collider.Offset);
    }

    public IReadOnlyList<IOverlaidPiece> GetObjectsStack() => _gameplayPieces;

    public SceneObject GetLastObject() => _gameplayPieces.Count > 0 ? _gameplayPieces[^1].GetMainObject() : SceneObject;

    public void SetSceneObjectPiece(SceneObject piece)
    {
        if (piece.Get<IOverlaidPiece>() is { } overlaid)
            SetValue(overlaid);
    }

    /// <summary>Puts it on top, and after it whatever it carries.</summary>
    public void SetValue(IOverlaidPiece value)
    {
        if (value.GetMainObject() == SceneObject)
            return;
        var isAdded = AddPiece(value);
        var carried = value.GetMainObject().Get<IConfigurableObjectsStack<IOverlaidPiece>>()?.GetObjectsStack() ?? [];
        if (carried.Count == 0)
            _singlePieceAddedToStack.Raise();
        else if (isAdded)
            foreach (var piece in carried.ToArray())
                AddPiece(piece);
        ResizeCollider();
    }

    /// <summary>Raises an event. The pieces stay.</summary>
    public void ResetToDefault() => _resetToDefault.Raise();

    private bool AddPiece(IOverlaidPiece piece)
    {
        if (!piece.CanOverlaidPiece())
        {
            piece.SetValue(false);
            return false;
        }
        _onBeforePieceAddedToParentStackObject.Raise(SceneObject);
        if (_gameplayPieces.Count >= _maxStackSize)
        {
            Place(piece);
            piece.SetOverflowed();
            return false;
        }

        foreach (var lower in _gameplayPieces)
            lower.SetLast(false);
        piece.SetLast(true);
        _gameplayPieces.Add(piece);
        Place(piece);
        _onPieceAddedToStack.Raise(piece.GetMainObject());
        return true;
    }

    private void Place(IOverlaidPiece piece)
    {
        piece.GetMainObject().SetParent(SceneObject);
        piece.MoveTo(_overlaidObjectsParametersData.AdditionalOffsetPosition * _gameplayPieces.Count);
    }

    private void ResizeCollider()
    {
        var data = _overlaidObjectsParametersData;
        _colliderConfigure!.SetColliderSize(_initialColliderSize + data.ColliderAdditionalSize * _gameplayPieces.Count);
        _colliderConfigure.SetColliderOffset(_initialColliderOffset + data.ColliderAdditionalOffset * _gameplayPieces.Count);
    }
}
