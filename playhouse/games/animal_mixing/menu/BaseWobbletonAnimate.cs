namespace Playhouse.Games.AnimalMixing;

/// <summary>Moves the decorations of a menu, each at a pace of its own.</summary>
internal abstract class BaseWobbletonAnimate : Component
{
    internal Transform[] movingTransforms = [];

    /// <summary>The fewest and the most seconds of one way.</summary>
    internal Vector2 movingDuration;

    /// <summary>Seconds before the first decoration pops in.</summary>
    internal float _showingDelay = 0.1f;

    /// <summary>Seconds over which the starts of the decorations are spread.</summary>
    internal float _arrayLengthConvertValue = 0.5f;
    internal float _showingObjectDuration = 0.3f;

    private Tween?[] movingTweens = [];

    protected override void OnStart() => Init();

    public virtual void Init()
    {
        KillMotions();
        movingTweens = new Tween?[movingTransforms.Length];
        OnInitializeVariables();
        TweenTransforms();
    }

    public virtual void StopTweens() { }

    protected virtual void OnInitializeVariables() { }

    protected virtual void TweenTransforms() { }

    /// <param name="onComplete">Runs once for each decoration.</param>
    protected void ShowAnimatingObjects(Action? onComplete)
    {
        foreach (var (i, decoration) in movingTransforms.Index())
        {
            Tweens.Kill(decoration);
            decoration.Scale = Vector3.Zero;
            decoration.SceneObject.Active = true;
            decoration.ScaleTo(1, _showingObjectDuration).Ease(Ease.OutBack)
                .Delay(_showingDelay + _arrayLengthConvertValue * i / movingTransforms.Length).OnDone(onComplete);
        }
    }

    /// <param name="way">Makes the movement of one decoration, which lasts this many seconds.</param>
    protected void MoveToAndFro(Func<Transform, float, Tween> way)
    {
        KillMotions();
        foreach (var (i, decoration) in movingTransforms.Index())
            movingTweens[i] = way(decoration, Chance.Range(movingDuration.X, movingDuration.Y)).Endless(Loop.BackAndForth);
    }

    protected void KillMotions()
    {
        foreach (var motion in movingTweens)
            motion?.Kill();
    }
}
