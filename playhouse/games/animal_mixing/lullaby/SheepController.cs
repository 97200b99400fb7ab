namespace Playhouse.Games.AnimalMixing;

/// <summary>A sheep that passes along its path again and again. Tapped, it twinkles away until its next pass.</summary>
internal sealed class SheepController : Component
{
    /// <summary>The pools of its stardust, and of the star that it becomes.</summary>
    public const string Cloud = "cloud", Light = "light";

    internal bool isMenu;
    internal float _transperent;
    internal float _visible = 1;
    internal Vector3 _smallerState = (0.1f, 0.1f, 0.1f);
    internal readonly SceneEvent _pressed = new();

    private const float FadeTime = 0.5f;
    private const float GrowTime = 0.6f;

    private Animator _animator = null!;
    private SoundSource _audioTap = null!;
    private List<SpriteRenderer> _spriteRenderers = [];
    private Collider _collider2D = null!;
    private Tween? _moveSheep;
    private Tween? _resetTween;
    private Tween? _scaling;
    private Tween? _fading;
    private float _timeMove;
    private bool _isPressed;

    /// <summary>Whether it is on a pass, and doesn't fade away yet.</summary>
    public bool IsInSight { get; private set; }

    public bool CanBePressed => _collider2D.Enabled;

    private float Alpha
    {
        get => _spriteRenderers[0].Color.A;
        set
        {
            foreach (var sprite in _spriteRenderers)
                sprite.Color = sprite.Color.WithAlpha(value);
        }
    }

    // Before any start: a menu's pool sends its sheep off in its own.
    protected override void OnWake()
    {
        _animator = SceneObject.GetBelow<Animator>()!;
        _audioTap = Get<SoundSource>()!;
        _collider2D = Get<Collider>()!;
        _spriteRenderers = SceneObject.GetAllBelow<SpriteRenderer>(Search.All);
        Alpha = _transperent;
    }

    /// <summary>Starts its passes along a path, and ends earlier ones.</summary>
    public void MoveSheep(Vector3[] paths, float delay, float timeTween)
    {
        StopMotions();
        _timeMove = timeTween;
        _animator.Enabled = true;
        _animator.PlayFrom(_animator.Current.StateName, Chance.Share());
        _scaling = Transform.ScaleTo(1, GrowTime).Ease(Ease.OutSine).Delay(delay).OnStart(() =>
        {
            _moveSheep = Transform.MoveLocalAlong(paths, _timeMove).Ease(Ease.Linear).OnDone(ShowSheep);
            _collider2D.Enabled = true;
            FadeInAndOut();
        });
    }

    /// <summary>Begins its next pass.</summary>
    public void ShowSheep()
    {
        _isPressed = false;
        _scaling?.Kill();
        Transform.Scale = _smallerState;
        _scaling = Transform.ScaleTo(1, GrowTime).OnDone(() => _collider2D.Enabled = true);
        _moveSheep?.Restart();
        FadeInAndOut();
    }

    /// <summary>Fades away, and doesn't come back by itself.</summary>
    public void Leave()
    {
        StopMotions();
        IsInSight = _collider2D.Enabled = false;
        SwitchSheep(_transperent, 2 * FadeTime);
        _fading!.OnDone(ResetSheep);
    }

    public void PressSheep()
    {
        if (_isPressed)
            return;
        _isPressed = true;
        PoolObject.instance?.SpawnObject(Cloud, Transform.Position);
        PoolObject.instance?.SpawnObject(Light, Transform.Position);
        _collider2D.Enabled = false;
        _audioTap.Play();
        _scaling?.Kill();
        _scaling = new Sequence().Append(Transform.ScaleTo(_smallerState, FadeTime).Ease(Ease.OutSine)).Append(Transform.ScaleTo(1, 0.3f));
        SwitchSheep(_transperent, FadeTime);
        // Small before it is faint: else its parts show through each other.
        _fading!.Ease(Ease.InCubic);
        if (!isMenu && LullabyTutorial.instance is { } tutorial)
        {
            tutorial.isPassSheep = true;
            tutorial.TutorialPass();
        }
        _pressed.Raise();
    }

    public void ResetSheep()
    {
        StopMotions();
        _isPressed = IsInSight = _collider2D.Enabled = _animator.Enabled = false;
        Transform.Scale = _smallerState;
        Alpha = 0;
    }

    public void SwitchSheep(float alpha, float duration)
    {
        _fading?.Kill();
        _fading = Tweens.To(this, static sheep => sheep.Alpha, static (sheep, value) => sheep.Alpha = value, alpha, duration);
    }

    private void FadeInAndOut()
    {
        IsInSight = true;
        SwitchSheep(_visible, FadeTime);
        _resetTween?.Kill();
        _resetTween = Tweens.Call(_timeMove - FadeTime, FadeOut).InRealTime().BoundTo(this);
    }

    private void FadeOut()
    {
        IsInSight = false;
        SwitchSheep(_transperent, FadeTime);
    }

    private void StopMotions()
    {
        _moveSheep?.Kill();
        _resetTween?.Kill();
        _scaling?.Kill();
        _fading?.Kill();
    }
}
