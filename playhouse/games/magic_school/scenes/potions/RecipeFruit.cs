namespace Playhouse.Games.MagicSchool;

/// <summary>
/// The fruit in the book looks like one that is still to be fetched from the table, and soon like another: they share their
/// pattern, not their kind.
/// </summary>
internal sealed class RecipeFruit : Component
{
    private const float SecondsEach = 1.8f;

    internal PotionsFruitDrag _table = null!;
    internal FruitLook _look = null!;

    private PotionsFruit? _shown;
    private float _left;

    protected override void OnFrame()
    {
        _left -= Clock.FrameTime;
        if (_left > 0 && (_shown == null || _table.IsWanted(_shown)))
            return;
        _left = SecondsEach;
        if (Next() is { } next && next != _shown)
            Show(next);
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
        _look.CopyFrom(fruit.SceneObject.GetBelow<FruitLook>()!);
        Tweens.Kill(_look.Transform);
        _look.Transform.Scale = Vector3.One;
        _look.Transform.PunchScale((0.1f, -0.1f, 0), 0.5f, swings: 4);
    }
}
