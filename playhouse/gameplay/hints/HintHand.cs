namespace Playhouse.Gameplay;

/// <summary>
/// The hand that shows a child what to do. It is drawn over the game, canvases included, in one size whatever the camera does.
/// Each gesture takes the place of the one before, and repeats until <see cref="Hide"/>.
/// </summary>
public sealed class HintHand : Component
{
    internal Figure fingerSprite = null!;

    /// <summary>Its triggers are "down", "up" and "press".</summary>
    internal Animator fingerAnimator = null!;

    /// <summary>Holds the copies of what the present gesture carries, under the finger.</summary>
    internal SceneObject _copies = null!;

    /// <summary>Seconds.</summary>
    public const float FadeTime = 0.3f;

    /// <summary>The alpha of the copy that it carries.</summary>
    private const float Paleness = 0.6f;

    private Tween? _fingerTween;
    private Figure? _carried;
    private HandTarget _from;
    private HandTarget _to;
    private float _share;
    private float _rise;

    /// <summary>The spot that it points at, in pixels of the picture.</summary>
    public Vector2 Position => fingerSprite.Transform.Position;

    public float Alpha => fingerSprite.SceneObject.Active ? fingerSprite.Alpha : 0;

    /// <summary>It shows a gesture, and may be unseen for a moment between two repetitions.</summary>
    public bool IsGesturing { get; private set; }

    protected override void OnLateFrame()
    {
        if (fingerSprite.Alpha > 0)
            Follow();
        else
            Drop();
    }

    public void Tap(HandTarget target) => BeginGesture(target).Tap().FadeIn();

    /// <param name="seconds">How long the hand takes for the way.</param>
    public void Drag(HandTarget from, HandTarget to, float seconds = 1.2f) =>
        BeginGesture(from).FadeIn().Down().Take().Rest(0.4f).MoveTo(to, seconds).Up().Rest(0.3f).FadeOut().Rest(0.4f).Repeat();

    /// <param name="pixels">How far, and which way.</param>
    public void Swipe(HandTarget from, Vector2 pixels, float seconds = 0.5f) =>
        BeginGesture(from).FadeIn().Down().Rest(0.15f).MoveTo(from.Shifted(pixels), seconds).Up().FadeOut().Rest(0.6f).Repeat();

    /// <summary>Begins a gesture of the caller's own, with the hand unseen at its start.</summary>
    public HandGesture BeginGesture(HandTarget start)
    {
        _fingerTween?.Kill();
        IsGesturing = true;
        Drop();
        foreach (var copy in _copies.Transform.Children)
            copy.SceneObject.Destroy();
        fingerSprite.Alpha = 0;
        fingerAnimator.Reset();
        Place(start, start, share: 0);
        var steps = new Sequence().Call(() => Place(start, start, share: 0));
        _fingerTween = steps.BoundTo(this);
        return new HandGesture(this, steps, start);
    }

    /// <summary>Puts its finger down where it is.</summary>
    public void PutDown() => fingerAnimator.Set("down");

    public void Lift() => fingerAnimator.Set("up");

    /// <summary>The tween ends when the hand can't be seen any more, unless it is led again before.</summary>
    public Tween Hide(float seconds = FadeTime)
    {
        _fingerTween?.Kill();
        IsGesturing = false;
        return _fingerTween = fingerSprite.FadeTo(0, seconds);
    }

    /// <summary>Made with the gesture, so that its repetitions make no garbage.</summary>
    internal Figure? MakeCopy(HandTarget thing)
    {
        if (thing.Drawing is not { } drawing)
            return null;
        var copy = drawing.Get<Figure>() switch
        {
            { Data: { } data } => Painted(Figure.Make(data), drawing),
            // A scene has put it together of several pictures.
            { } => drawing.Copy(_copies),
            _ => new SceneObject(drawing.Name, new SpriteRenderer { Sprite = drawing.Get<SpriteRenderer>()!.Sprite }, new Figure()),
        };
        copy.Active = false;
        return _copies.Add(copy).Get<Figure>();
    }

    /// <summary>Gives each part the color that it has in the scene.</summary>
    private static SceneObject Painted(SceneObject copy, SceneObject drawing)
    {
        if (drawing.Get<SpriteRenderer>() is { } picture)
            copy.Get<SpriteRenderer>()?.Color = picture.Color;
        foreach (var part in copy.Transform.Children)
            if (drawing.Child(part.SceneObject.Name) is { } drawn)
                Painted(part.SceneObject, drawn);
        return copy;
    }

    /// <summary>It is as large as the thing is seen now.</summary>
    internal void Take(Figure? copy, HandTarget thing)
    {
        Drop();
        if (copy == null || thing.Drawing?.Transform is not { } drawn || Camera.Main is not { } camera)
            return;
        var pixelsPerUnit = Vector2.Distance(camera.ToScreen(drawn.Position), camera.ToScreen(drawn.Position + new Vector3(1, 0, 0)));
        copy.Transform.Scale = drawn.WorldScale * pixelsPerUnit;
        copy.SceneObject.Active = true;
        _carried = copy;
    }

    internal void Drop()
    {
        if (_carried != null)
            _carried.SceneObject.Active = false;
        _carried = null;
    }

    /// <param name="rise">Pixels above the straight way.</param>
    internal void Place(HandTarget from, HandTarget to, float share, float rise = 0)
    {
        _from = from;
        _to = to;
        _share = share;
        _rise = rise;
    }

    private void Follow()
    {
        var place = _from.OnScreen * (1 - _share) + _to.OnScreen * _share;
        fingerSprite.SceneObject.Active = place != null;
        if (place is not { } straight)
            return;
        var pixel = straight + (0, _rise);
        fingerSprite.Transform.Position = pixel;
        if (_carried == null)
            return;
        _carried.Transform.Position = pixel;
        _carried.Alpha = fingerSprite.Alpha * Paleness;
    }
}
