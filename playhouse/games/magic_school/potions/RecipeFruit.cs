namespace Playhouse.Games.MagicSchool;

/// <summary>
/// The fruit in the book looks like one that is still to be fetched from the table, and soon like another: they share their
/// pattern, not their kind.
/// </summary>
internal sealed class RecipeFruit : Component, IPointerDown
{
    private const float SecondsEach = 1.8f;

    /// <summary>After so many seconds without a touch, the fruits that are shown hop on the table too.</summary>
    private const float RestSeconds = 8;

    internal PotionsFruitDrag _table = null!;
    internal FruitFeedback _feedback = null!;
    internal FruitVisual _visual = null!;

    private PotionsFruit? _shown;
    private float _left;
    private float _rested;

    protected override void OnFrame()
    {
        _rested = _table.CanDrag && Touches.AreAtRest ? _rested + Clock.FrameTime : 0;
        _left -= Clock.FrameTime;
        if (_left > 0 && (_shown == null || _table.IsWanted(_shown)))
            return;
        _left = SecondsEach;
        if (Next() is not { } next)
            return;
        if (next != _shown)
            Show(next);
        if (_rested > RestSeconds)
            _feedback.Hop(next);
    }

    /// <summary>A child who touches the book asks which fruits it means.</summary>
    public void OnPointerDown(PointerEvent pointer)
    {
        Beat();
        _feedback.HopWanted();
    }

    private PotionsFruit? Next()
    {
        var fruits = _table.Fruits;
        var last = Array.IndexOf(fruits, _shown);
        for (var step = 1; step <= fruits.Length; step++)
        {
            var fruit = fruits[(last + step) % fruits.Length];
            if (_table.IsWanted(fruit))
                return fruit;
        }
        return null;
    }

    private void Show(PotionsFruit fruit)
    {
        _shown = fruit;
        _visual.CopyFrom(fruit.SceneObject.GetBelow<FruitVisual>()!);
        Beat();
    }

    private void Beat()
    {
        Tweens.Kill(_visual.Transform);
        _visual.Transform.Scale = Vector3.One;
        _visual.Transform.PunchScale((0.1f, -0.1f, 0), 0.5f, swings: 4);
    }
}
