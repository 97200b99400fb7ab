using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Scrolling;

/// <summary>A wheel that turns in by ten islands when it is first seen, and whose islands grow towards the top.</summary>
internal sealed class IslandWheel : RoundScroll
{
    private const int OpeningSlots = 10;

    private readonly GrowingBehaviour _behaviour = new();

    protected override void OnAwake() => ScrollBehaviour = _behaviour;

    protected override void OnInitScrollBehaviour()
    {
        _behaviour.SetCurrentIdOfObject(OpeningSlots);
        base.OnInitScrollBehaviour();
    }

    protected internal override void OnStart() =>
        _behaviour.ScrollContentToTarget(OpeningSlots * ScrollConfiguration.DistanceObjectsValue, 2, Ease.InOutQuad, null);

    protected internal override void OnFocus(bool focused) => _behaviour.OnPauseScroll(!focused);

    private sealed class GrowingBehaviour : RoundScrollBehaviour
    {
        protected override void ConfigureResizingScroll()
        {
            var scaler = new IslandScaler();
            scaler.SetObjectSize(_scrollConfiguration.ObjectMinSizeValue, _scrollConfiguration.ObjectMaxSizeValue);
            SetScrollBehaviour(scaler);
        }
    }

    /// <summary>Scales the islands and not their spokes, which would draw them towards the hub.</summary>
    private sealed class IslandScaler : ScrollResizingModifier
    {
        protected override void UpdateScrollObjectsScale()
        {
            foreach (var spoke in _childObjects)
            {
                var away = Calc.Clamp01(MathF.Abs(_scrollDirection.GetAngle(spoke)) / _distanceBetweenObjects);
                spoke.Children[0].Scale = Vector3.One * Calc.Lerp(MaxObjectSize, MinObjectSize, Calc.SmoothStep(away));
            }
        }
    }
}
