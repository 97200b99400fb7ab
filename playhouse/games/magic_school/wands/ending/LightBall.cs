namespace Playhouse.Games.MagicSchool;

/// <summary>Takes the drawn shapes in, as they meet in it. They have their size again once it is switched off.</summary>
internal sealed class LightBall : Component
{
    private const float PauseSeconds = 0.75f;
    private const float ShrinkSeconds = 0.5f;

    internal Transform[] _shapes = [];
    internal readonly SceneEvent _lit = new();

    protected override void OnEnable()
    {
        _lit.Raise();
        foreach (var shape in _shapes)
            shape.ScaleTo(0, ShrinkSeconds).Ease(Ease.InBack).Delay(PauseSeconds);
    }

    protected override void OnDisable()
    {
        foreach (var shape in _shapes)
        {
            Tweens.Kill(shape);
            shape.Scale = Vector3.One;
        }
    }
}
