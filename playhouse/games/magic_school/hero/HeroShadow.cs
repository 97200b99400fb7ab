namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Lies on the floor where the raccoon, its parent, stands or would come down, and goes along with what it does. The higher the
/// raccoon is, the smaller.
/// </summary>
public sealed class HeroShadow : Component
{
    private const float ShrinksPerUnit = 0.09f;
    private const float Smallest = 0.45f;

    /// <summary>The drawn raccoon.</summary>
    internal Transform _body = null!;

    /// <summary>Measured on that drawing.</summary>
    internal Vector3 _feet;

    /// <summary>While it is hidden, as when the raccoon vanishes, there is no shadow either.</summary>
    internal SceneObject _belly = null!;

    private SpriteRenderer _picture = null!;

    protected override void OnWake() => _picture = Get<SpriteRenderer>()!;

    protected override void OnLateFrame()
    {
        if (Ground.instance is not { } ground)
            return;
        var floor = ground.Collider.WorldBounds;
        // Below the middle, even if the raccoon stands on its head.
        var middle = _body.ToWorld(Vector3.Zero);
        var width = _body.DirectionToWorld(Vector3.Right).Length;
        var place = middle.WithY(Calc.Clamp(Transform.Parent!.Position.Y, floor.Min.Y, floor.Max.Y));
        var lift = MathF.Abs(middle.Y + _feet.Y * width - place.Y);
        Transform.Position = place;
        Transform.Scale = Vector3.One * (width / _body.WorldScale.X * MathF.Max(Smallest, 1 - ShrinksPerUnit * lift));
        _picture.Enabled = _belly.Active;
    }
}
