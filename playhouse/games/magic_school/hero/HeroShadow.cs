namespace Playhouse.Games.MagicSchool;

/// <summary>Lies on the floor where the raccoon, its parent, stands or would come down. The higher the raccoon is, the smaller.</summary>
public sealed class HeroShadow : Component
{
    private const float ShrinksPerUnit = 0.09f;
    private const float Smallest = 0.45f;

    protected override void OnLateFrame()
    {
        if (Ground.instance is not { } ground)
            return;
        var floor = ground.Collider.WorldBounds;
        var feet = Transform.Parent!.Position;
        var place = feet.WithY(Calc.Clamp(feet.Y, floor.Min.Y, floor.Max.Y));
        Transform.Position = place;
        Transform.Scale = Vector3.One * MathF.Max(Smallest, 1 - ShrinksPerUnit * MathF.Abs(feet.Y - place.Y));
    }
}
