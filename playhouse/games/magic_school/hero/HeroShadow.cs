namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Lies on the floor where the raccoon, its parent, stands or would come down, and goes along with what it does. The higher the
/// raccoon is, the smaller.
/// </summary>
public sealed class HeroShadow : Component
{
    private const float ShrinksPerUnit = 0.09f;
    private const float Smallest = 0.45f;

    /// <summary>Of the drawn raccoon.</summary>
    internal Transform _body = null!;
    /// <summary>On that body.</summary>
    internal Vector3 _feet;
    /// <summary>While it is hidden, there is no shadow either.</summary>
    internal SceneObject _belly = null!;

    private Vector3 _bodyScale;
    private SpriteRenderer _picture = null!;

    protected override void OnWake()
    {
        _bodyScale = _body.Scale;
        _picture = Get<SpriteRenderer>()!;
    }

    protected override void OnLateFrame()
    {
        if (Ground.instance is not { } ground)
            return;
        var floor = ground.Collider.WorldBounds;
        var feet = _body.ToWorld(_feet);
        // Leaping and flying, it stays over the spot of the floor where it was.
        var place = feet.WithY(Calc.Clamp(Transform.Parent!.Position.Y, floor.Min.Y, floor.Max.Y));
        Transform.Position = place;
        var size = MathF.Abs(_body.Scale.X / _bodyScale.X) * MathF.Max(Smallest, 1 - ShrinksPerUnit * MathF.Abs(feet.Y - place.Y));
        Transform.Scale = new Vector3(size, size, 1);
        _picture.Enabled = _belly.Active;
    }
}
