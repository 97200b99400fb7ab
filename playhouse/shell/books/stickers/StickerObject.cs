using Playhouse.Books;
using Playhouse.Gameplay;
using Glide = Playhouse.Gameplay.RetargetableTween;
using Player = Playhouse.Books.Player;
using Scene = Playhouse.Books.Scene;

namespace Playhouse.Shell;

/// <summary>A sticker. It wobbles on the board, and is dragged or tapped there from the tray. The page below doesn't feel it.</summary>
public sealed class StickerObject : Component, IPhysicsRaycastable, IPointerDown, IPointerUp, IPointerClick, IDrag, IEndDrag
{
    /// <summary>A unique id, by which it is saved only once.</summary>
    internal string id = "";

    internal string stickerKey = "";
    internal StickerState stickerState;

    private const float SCALING_FACTOR = 1.25f;
    private const float EaseSeconds = 0.3f;
    private const float ReturnSeconds = 0.6f;
    private const float FlightSeconds = 1;

    /// <summary>Seconds by which it trails the finger: short enough to feel held.</summary>
    private const float FollowSeconds = 0.06f;

    private static readonly Vector3 StartRot = (0, 0, 7);
    private static readonly Vector3 EndRot = (0, 0, -7);

    private Collider? _collider2D;
    private SpriteRenderer _spriteRenderer = null!;
    private Glide? _toFinger;
    private Tween? _hop;

    /// <summary>The finger that holds it. Others don't count.</summary>
    private PointerEvent? _finger;

    private StickerState _lastStickerState;
    private Vector3 _initialScale;

    /// <summary>Its place on the tray with the new ones.</summary>
    private Vector3 _startDragPos;

    private string _lastUniqueNumber = "";

    public bool UserInteractionEnabled
    {
        set
        {
            if (_collider2D != null)
                _collider2D.Enabled = value;
            else
                Log.Error("Collider2D is not initialized!");
        }
    }

    private static StickersController Controller => StickersController.Instance!;

    private bool IsHeld => _finger is { IsDown: true };

    /// <summary>The page may turn while a finger holds it.</summary>
    protected override void OnDisable() => LayDown();

    /// <param name="number">The number of its picture.</param>
    public void Initialize(int renderOrder, StickerState state, string number)
    {
        _collider2D = Get<Collider>();
        _spriteRenderer = Get<SpriteRenderer>()!;
        _spriteRenderer.Order = renderOrder;
        stickerKey = SceneObject.Name;
        stickerState = state;
        _lastUniqueNumber = number;
        (_initialScale, _startDragPos) = (Transform.Scale, Transform.LocalPosition);
        if (state == StickerState.OnBoard)
            SetStickerAnimation();
        else
            id = Chance.UniqueId();
    }

    public Scene? GetScene() => Player.instance?.CurrentScene;

    /// <summary>Above all things of the page.</summary>
    public int GetSortingOrder() => short.MaxValue + _spriteRenderer.Order;

    public void PopIn(float delay)
    {
        Transform.Scale = Vector3.Zero;
        Transform.ScaleTo(_initialScale, EaseSeconds).Ease(Ease.OutBack).Delay(delay);
    }

    /// <summary>Hops on the spot, unless it is held or on its way.</summary>
    public void Hop(float delay, int times = 1)
    {
        if (IsHeld || _collider2D is not { Enabled: true })
            return;
        _hop?.Finish();
        _hop = Transform.JumpLocalTo(Transform.LocalPosition, height: 0.35f, times, times * EaseSeconds).Delay(delay);
    }

    /// <summary>Takes it away, since another one was chosen.</summary>
    public void Vanish()
    {
        UserInteractionEnabled = false;
        _finger = null;
        Tweens.Kill(Transform);
        Transform.ScaleTo(0, EaseSeconds);
        SceneObject.Destroy(EaseSeconds);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (IsHeld)
            return;
        _finger = pointer;
        (_lastStickerState, stickerState) = (stickerState, StickerState.OnDrag);
        _spriteRenderer.Order = Math.Max(_spriteRenderer.Order, Controller.stickersDropArea.overLayingRenderOrder);
        Transform.MoveToFront();
        _hop?.Finish();
        Tweens.Kill(Transform);
        Transform.TurnTo(0, EaseSeconds);
        Transform.ScaleTo(_initialScale * SCALING_FACTOR, EaseSeconds).Ease(Ease.OutBack);
        Play("sticker-pick");
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer != _finger)
            return;
        var place = (Vector2)pointer.PointAt();
        if (_lastStickerState == StickerState.OnBoard)
            place = Controller.stickersDropArea.KeepInside(place);
        (_toFinger ??= new Glide(Transform)).To(place, FollowSeconds);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (pointer != _finger || pointer.IsTap || _lastStickerState != StickerState.OnChoosingContainer)
            return;
        if (Controller.stickersDropArea.FindPlace(pointer.PointAt()) is { } place)
            StickTo(place, EaseSeconds);
        else
            GoBack();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (pointer != _finger || stickerState != StickerState.OnDrag)
            return;
        LayDown();
        if (stickerState == StickerState.OnBoard)
            Play("sticker-stick");
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer == _finger && stickerState == StickerState.OnChoosingContainer)
            StickTo(Controller.stickersDropArea.FindFreePlace(), FlightSeconds);
    }

    /// <summary>Sends it to the board. It is saved at once, since the child may leave while it flies.</summary>
    private void StickTo(Vector2 place, float seconds)
    {
        var board = Controller.stickersDropArea;
        stickerState = StickerState.OnBoard;
        UserInteractionEnabled = false;
        _spriteRenderer.Order = board.overLayingRenderOrder;
        SceneObject.SetParent(board.SceneObject);
        board.OnStickerPasted(id, stickerKey, board.Transform.ToLocal(place), _lastUniqueNumber);
        Controller.newStickersContainer.RemoveStickerFromList(this);
        Controller.HideStickersContainer(isStickerPasted: true);
        Tweens.Kill(Transform);
        Transform.ScaleTo(_initialScale, seconds);
        Transform.MoveTo(place, seconds).Ease(Ease.InOutQuad).OnDone(Land);
    }

    private void Land()
    {
        UserInteractionEnabled = true;
        SetStickerAnimation();
        if (!SceneObject.ActiveInTree)
            return;
        Play("sticker-stick");
        Controller.SceneObject.BurstStars(Transform.Position);
    }

    private void LayDown()
    {
        if (stickerState != StickerState.OnDrag)
            return;
        stickerState = _lastStickerState;
        if (stickerState == StickerState.OnBoard)
        {
            // What its picking up began would disturb the wobble.
            _toFinger?.Finish();
            Tweens.Kill(Transform);
            SetStickerAnimation();
        }
        Transform.ScaleTo(_initialScale, EaseSeconds);
    }

    private void GoBack()
    {
        UserInteractionEnabled = false;
        Tweens.Kill(Transform);
        Transform.MoveLocalTo(_startDragPos, ReturnSeconds).OnDone(() => UserInteractionEnabled = true);
        Play("sticker-back");
    }

    private void SetStickerAnimation()
    {
        Transform.LocalAngles = StartRot;
        // Those that were put up together don't swing in step.
        Transform.TurnLocalTo(EndRot, 0.5f).Ease(Ease.InOutSine).Endless(Loop.BackAndForth).Delay(Chance.Range(0, 0.5f));
    }

    private static void Play(string sound) => Player.instance?.PlayEffect(Content.Sound($"stickers/{sound}"));
}
