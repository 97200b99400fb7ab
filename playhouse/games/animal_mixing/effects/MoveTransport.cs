namespace Playhouse.Games.AnimalMixing;

/// <summary>Crosses the picture from where it stands, and then from edge to edge for ever.</summary>
internal class MoveTransport : Component
{
    public enum TypeTransport { Air, Water }

    public enum DirectionMove { Left, Right }

    internal TypeTransport typeTransport;
    internal DirectionMove directionMove;

    /// <summary>
    /// Seconds for a crossing. The first one is a second shorter for each unit from the middle, so keep this well above ten.
    /// </summary>
    internal float durationMove;
    internal float maxRandomDuration;

    /// <summary>The part that floats, and the wave before it: only on the water.</summary>
    internal Transform? point;
    internal SceneObject? wave;
    internal float _offsetScreen = 5;

    /// <summary>The first crossing is as fast as the later ones, wherever it begins: for what a child may put down anywhere.</summary>
    internal bool _keepsPace;

    private Tween? _crossing;

    private float FarEdge => (DragController.cameraBorder.X + _offsetScreen) * (directionMove == DirectionMove.Left ? -1 : 1);

    protected override void OnDisable() => StopTween();

    public void TweenMoveTransport()
    {
        if (typeTransport == TypeTransport.Water)
            FloatIn();
        SetOut();
    }

    public virtual void LoopTween()
    {
        Transform.Position = (-FarEdge, Transform.Position.Y);
        Cross(Chance.Range(durationMove, durationMove + maxRandomDuration)).Endless();
    }

    public virtual void StopTween() => _crossing?.Pause();

    public void DisableWave()
    {
        if (typeTransport == TypeTransport.Water)
            wave!.Active = false;
    }

    /// <summary>Begins the first crossing, from where it stands.</summary>
    protected virtual void SetOut()
    {
        var x = Transform.Position.X;
        Cross(MathF.Abs(_keepsPace ? durationMove * (FarEdge - x) / (2 * FarEdge) : durationMove - MathF.Abs(x))).OnDone(LoopTween);
    }

    /// <summary>Moves the vehicle to a local x, and ends its present movement.</summary>
    protected Tween Travel(float x, float seconds, Ease ease)
    {
        _crossing?.Kill();
        return _crossing = Transform.MoveLocalXTo(x, seconds).Ease(ease);
    }

    private Tween Cross(float seconds) => Travel(FarEdge, seconds, Ease.Linear);

    private void FloatIn()
    {
        wave!.Active = true;
        point!.LocalPosition = Vector3.Zero;
        new Sequence()
            .Append(point.MoveLocalYTo(-0.3f, 0.5f))
            .Append(point.MoveLocalYTo(0, 0.5f))
            .Append(point.MoveLocalYTo(-0.1f, 0.5f))
            .Ease(Ease.OutQuart);
    }
}
