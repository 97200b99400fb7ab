namespace Playhouse.Games.MagicSchool;

/// <summary>Lies on the table only while its fruit does.</summary>
internal sealed class FruitShadow : Component
{
    /// <summary>Of the fruit, which pops in with it.</summary>
    internal Transform _look = null!;

    private Transform _fruit = null!;
    private Vector3 _home;

    protected override void OnWake()
    {
        _fruit = Transform.Parent!;
        _home = _fruit.Position;
    }

    protected override void OnLateFrame() => Transform.Scale = _fruit.Position == _home ? _look.Scale : Vector3.Zero;
}
