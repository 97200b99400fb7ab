namespace Playhouse.Games.MagicSchool;

/// <summary>
/// All clothes of one kind. Those that the hero doesn't wear lie in a ring, of which three are seen and can be picked: one in the
/// middle, one at each border. Arrows turn it, and so does a cloth that is taken from a border.
/// </summary>
/// <typeparam name="T">The game's hub.</typeparam>
public abstract class ClothRing<T> : Component where T : ClothEvents<T>
{
    internal DressingScrollData _data = new();

    /// <summary>By default those on the same object.</summary>
    internal DressingButtons _controlButtons = null!;

    /// <summary>All of its kind. By default those below its object, in their order there.</summary>
    internal IReadOnlyList<RingCloth<T>> _objects = [];

    /// <summary>The hero has put on something of it for the first time in this round.</summary>
    internal readonly SceneEvent Done = new();

    /// <summary>From left to right. A cloth stays in it until the hero has put it on.</summary>
    private readonly List<RingCloth<T>> _currentObjects = [];
    private int _selectedIndex;
    private Tween? _turn;

    /// <summary>Nothing was put on since a round began. What the hero wears as the room opens counts for the first one.</summary>
    private bool _isOld;

    /// <summary>The share of the turn that is still to come.</summary>
    private float _restOfTurn;

    /// <summary>The cloth in the middle.</summary>
    internal Transform Middle => _currentObjects[_selectedIndex].Transform;

    /// <summary>The hero wears something of it, and has put that on in this round.</summary>
    internal bool IsDone => !_isOld && Worn != null;

    private protected T Events { get; private set; } = null!;

    private int LeftBorderIndex => _selectedIndex - 1;

    private int RightBorderIndex => _selectedIndex + 1;

    private bool IsTurning => _turn is { IsRunning: true };

    private RingCloth<T>? Worn
    {
        get
        {
            // Hints ask for it in every frame.
            for (var i = 0; i < _objects.Count; i++)
                if (_objects[i].WasApplied)
                    return _objects[i];
            return null;
        }
    }

    protected override void OnWake()
    {
        Events = ClothEvents<T>.instance!;
        _controlButtons ??= Get<DressingButtons>()!;
        if (_objects.Count == 0)
            _objects = [.. SceneObject.GetAllBelow<RingCloth<T>>()];
    }

    protected override void OnStart()
    {
        ListenUntilDestroyed(Events.DragStart, MoveObjectsOnDrag);
        ListenUntilDestroyed(Events.MoveTapStart, MoveObjectsOnTap);
        ListenUntilDestroyed(Events.DropSuccess, MoveObjectsOnDropSuccess);
        ListenUntilDestroyed(Events.DropFail, FailObject);
        ListenUntilDestroyed(Events.ReturnObject, InitScroll);
        ListenUntilDestroyed(Events.ScrollMoveEnd, EnableColliderVisibleObjects);
        _controlButtons.buttonLeft.Clicked.Add(() => MoveObjectsOnClick(isDirectionRight: true));
        _controlButtons.buttonRight.Clicked.Add(() => MoveObjectsOnClick(isDirectionRight: false));
        InitializeObjects();
        InitScroll();
    }

    protected override void OnDestroy()
    {
        foreach (var cloth in _objects)
            cloth.DestroyAppliedInOtherScene();
    }

    public void MoveObjectsOnClick(bool isDirectionRight) =>
        MoveObjects(isDirectionRight, _data.ScrollDuration, _currentObjects.Count, draggingObjectIndex: -1);

    public void MoveMultipleObjects(bool isDirectionRight, int scrollNumber, float scrollDuration)
    {
        for (var i = 0; i < scrollNumber; i++)
            MoveObjects(isDirectionRight, scrollDuration, _currentObjects.Count, draggingObjectIndex: -1);
    }

    /// <summary>Puts a cloth at the ring's end, farthest from being seen.</summary>
    public void AddObjectToScroll(RingCloth<T> cloth)
    {
        cloth.Lag = 0;
        _currentObjects.Add(cloth);
    }

    /// <summary>Turns the ring by one place. What is still on its way from an earlier turn goes on from where it is.</summary>
    /// <param name="numberOfObjects">From the left, so many move; the others have their places already.</param>
    /// <param name="draggingObjectIndex">The cloth there moves by itself; -1 for none.</param>
    public void MoveObjects(bool isDirectionRight, float duration, int numberOfObjects, int draggingObjectIndex)
    {
        var last = _currentObjects.Count - 1;
        var (from, to, entering) = isDirectionRight ? (last, 0, LeftBorderIndex - 1) : (0, last, RightBorderIndex + 1);
        _currentObjects[Calc.Clamp(entering, 0, last)].ToggleVisibleObject(true);
        var wrapping = _currentObjects[from];
        _currentObjects.RemoveAt(from);
        _currentObjects.Insert(to, wrapping);

        for (var i = 0; i <= last; i++)
        {
            _currentObjects[i].Lag *= _restOfTurn;
            if (i < numberOfObjects && i != draggingObjectIndex)
                _currentObjects[i].Lag += isDirectionRight ? -1 : 1;
        }
        _restOfTurn = 1;
        _turn?.Kill();
        _turn = Tweens.To(this, static ring => ring._restOfTurn, static (ring, rest) => ring.PlaceObjects(rest), 0, duration)
            .Ease(_data.ScrollCurve).OnDone(draggingObjectIndex < 0 ? Events.ScrollMoveEnd.Raise : EnableColliderVisibleObjects);
        EnableColliderVisibleObjects();
    }

    /// <summary>From now on something else is to be put on.</summary>
    internal void BeginRound() => _isOld = true;

    internal Vector3 PositionOf(RingCloth<T> cloth) => PositionAt(_currentObjects.IndexOf(cloth));

    /// <summary>The clothes in the order in which they are offered.</summary>
    private protected virtual IEnumerable<RingCloth<T>> SortObjects() => _objects;

    /// <summary>Lays out the ring, from left to right.</summary>
    private protected virtual void SetObjectsInitialIndices(List<RingCloth<T>> ring) { }

    private void InitializeObjects()
    {
        var sadObjectsNumber = _data.SadObjectsNumber;
        foreach (var cloth in _objects)
        {
            cloth.SetCurrentScroll(this);
            cloth.Initialize();
            cloth.SetEmotion(sadObjectsNumber);
            if (cloth.IsSad)
                sadObjectsNumber--;
        }
        foreach (var cloth in SortObjects())
            if (cloth.IsWornByHero)
                cloth.HideObjectOnSuccess();
            else
                _currentObjects.Add(cloth);
        SetObjectsInitialIndices(_currentObjects);
        _selectedIndex = _currentObjects.Count / 2;
    }

    private void InitScroll()
    {
        PlaceObjects(_restOfTurn);
        _controlButtons.EnableButtons();
        EnableColliderVisibleObjects();
    }

    private void PlaceObjects(float restOfTurn)
    {
        _restOfTurn = restOfTurn;
        for (var i = 0; i < _currentObjects.Count; i++)
        {
            var cloth = _currentObjects[i];
            if (cloth.IsOnItsWay)
                continue;
            // What leaves the row at one end comes in at the other.
            var place = Calc.Repeat(i + cloth.Lag * restOfTurn + 0.5f, _currentObjects.Count) - 0.5f;
            cloth.Transform.LocalPosition = PositionAt(place);
        }
    }

    private Vector3 PositionAt(float place) => new(_data.PositionOffsetX * (place - _selectedIndex), 0, 0);

    private void MoveObjectsOnDrag()
    {
        _controlButtons.DisableButtons();
        var place = _currentObjects.IndexOf(Events.MovingCloth!);
        if (place == LeftBorderIndex || place == RightBorderIndex)
            MoveObjects(isDirectionRight: place == LeftBorderIndex, _data.ScrollDuration, _currentObjects.Count, _selectedIndex);
    }

    private void MoveObjectsOnTap()
    {
        MoveObjectsOnDrag();
        DisableColliders();
    }

    private void MoveObjectsOnDropSuccess()
    {
        if (Events.MovingCloth is { } cloth && _objects.Contains(cloth))
            PutOn(cloth);
        _controlButtons.EnableButtons();
        EnableColliderVisibleObjects();
    }

    private void PutOn(RingCloth<T> cloth)
    {
        var place = _currentObjects.IndexOf(cloth);
        if (place < 0)
        {
            // It was only taken off for a moment.
            cloth.HideObjectOnSuccess();
            return;
        }
        var wasDone = IsDone;
        ReplaceAppliedObject(place);
        MoveObjects(isDirectionRight: true, _data.ScrollDuration, numberOfObjects: place + 1, draggingObjectIndex: -1);
        cloth.HideObjectOnSuccess();
        _isOld = false;
        if (!wasDone)
            Done.Raise();
    }

    private void ReplaceAppliedObject(int place)
    {
        if (Worn is { } worn)
        {
            worn.ResetObject();
            AddObjectToScroll(worn);
        }
        _currentObjects.RemoveAt(place);
    }

    private void FailObject()
    {
        if (Events.MovingCloth is { } cloth && _objects.Contains(cloth))
            cloth.FailObject();
        DisableColliders();
    }

    private void DisableColliders()
    {
        foreach (var cloth in _objects)
            cloth.DisableCollider();
    }

    /// <summary>
    /// Lets fingers pick the clothes that are seen, also those on the hero. While a cloth flies nothing can be picked, and while the ring
    /// turns nothing in it.
    /// </summary>
    private void EnableColliderVisibleObjects()
    {
        DisableColliders();
        if (Events.FlyingCloth != null)
            return;
        EnableAppliedObjects();
        for (var i = LeftBorderIndex; i <= RightBorderIndex && !IsTurning; i++)
            _currentObjects[i].EnableCollider();
    }

    private void EnableAppliedObjects() => Worn?.EnableCollider();
}
