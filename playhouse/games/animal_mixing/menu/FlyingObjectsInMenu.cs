namespace Playhouse.Games.AnimalMixing;

/// <summary>Decorations bob up and down, and glide back to their places when they are stopped.</summary>
internal sealed class FlyingObjectsInMenu : BaseWobbletonAnimate
{
    /// <summary>The least and the most by which one rises.</summary>
    internal Vector2 _offsetVector2;

    private Vector2[] _originalPosition = [];

    public override void StopTweens()
    {
        KillMotions();
        foreach (var (decoration, place) in movingTransforms.Zip(_originalPosition))
            decoration.MoveLocalTo(place, movingDuration.X).Ease(Ease.InOutSine);
    }

    protected override void OnInitializeVariables() =>
        _originalPosition = [.. movingTransforms.Select(decoration => (Vector2)decoration.LocalPosition)];

    protected override void TweenTransforms() => MoveToAndFro((decoration, seconds) =>
        decoration.MoveLocalYTo(decoration.LocalPosition.Y + Chance.Range(_offsetVector2.X, _offsetVector2.Y), seconds)
            .Ease(Ease.InOutFlash));
}
