namespace Playhouse.Games.MagicSchool;

/// <summary>The shadow of a fruit. It is seen only while the fruit lies in its place on the table.</summary>
internal sealed class FruitShadow : Component
{
    /// <summary>The look of the fruit, with which the shadow pops in.</summary>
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
